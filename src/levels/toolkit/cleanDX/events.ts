/** Marks the motion of a tool to its place: whoever takes hold of it ends that, and nothing else. */
export const GLIDE = 'glide';

/** What steps, tools and controller of the clean-up kit tell each other. */
export const DX = {
  // From a step up to the controller.
  COMPONE: 'DX_CLEAN_COMPONE',
  /** With the progress, 0 to 1. */
  PROGRESSBAR: 'DX_CLEAN_PROGRESSBAR',
  SPLASH: 'DX_CLEAN_SPLASH',
  /** With a point of the stage, if the cross is not to show in the middle. */
  XX: 'DX_XX',

  /** From a tool up to its step: the work on a spot is done. */
  TOOL_COMPONE: 'TASK_MOVETOOL_COMPONE',

  // From a step to what it works with, on that very node.
  PLAYANI: 'DX_PLAYANI',
  STOPANI: 'DX_STOPANI',
  ONRESET: 'DX_ONRESET',
  TOOL_MOVING: 'DX_TOOL_MOVING',
  /** With the share that is clean, 0 to 1. */
  TOOL_WORKING: 'DX_TOOL_WORKING',
  TOOL_MOVE_END: 'DX_TOOL_MOVE_END',

  // For levels, to let something fade in or out.
  SHOW: 'ANI_SHOW',
  /** With seconds to wait, if it has to. */
  HIDE: 'ANI_HIDE',
} as const;
