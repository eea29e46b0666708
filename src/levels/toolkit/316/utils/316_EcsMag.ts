import type { Component, Node } from '../../../../engine';

type Entity = Component & { readonly id: number };
type ComClass<C> = new () => C;

/** What can be changed on an entity. */
export type Attrs<C> = Partial<Omit<C, keyof Component>>;

/** Files the entities of the running level, each under its exact class. The systems look for theirs here. */
class Registry {
  private readonly _coms = new Map<unknown, Entity[]>();

  regCom(com: Entity): void {
    const filed = this._coms.get(com.constructor) ?? [];
    this._coms.set(com.constructor, filed);
    if (!filed.includes(com)) filed.push(com);
  }

  destroyCom(com: Entity): void {
    const filed = this._coms.get(com.constructor);
    if (filed?.includes(com)) filed.splice(filed.indexOf(com), 1);
  }

  /** Makes a node an entity at once, even one that is hidden. */
  addCom<C extends Entity>(node: Node, type: ComClass<C>): C {
    const com = node.addComponent(new type());
    this.regCom(com);
    return com;
  }

  removeCom(node: Node, type: ComClass<Entity>): void {
    const com = node.getComponent(type);
    if (!com) return;
    com.destroy();
    this.destroyCom(com);
  }

  /** In the order in which they were filed. Those on nodes that have not shown yet are missing. */
  getComs<C extends Entity>(type: ComClass<C>): C[] {
    const filed = (this._coms.get(type) ?? []).filter((com) => !com.destroyed && !com.node.destroyed);
    this._coms.set(type, filed);
    return [...filed] as C[];
  }

  /** All of that id that are enabled, hidden ones too. */
  getAttrById<C extends Entity>(id: number, type: ComClass<C>): C[] {
    return this.getComs(type).filter((com) => com.id === id && com.enabled);
  }

  /** Whether there was any. */
  setAttrById<C extends Entity>(id: number, type: ComClass<C>, attrs: Attrs<C>): boolean {
    const found = this.getAttrById(id, type);
    for (const com of found) Object.assign(com, attrs);
    return found.length > 0;
  }
}

export const EcsMag_316 = new Registry();
