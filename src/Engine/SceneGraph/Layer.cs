namespace Vantrel.Engine.SceneGraph;

/// <summary>Decides which cameras and passes see a node. It is set on one node, without its children.</summary>
public enum Layer { Default, HighLight, Outline, NewPack, TopEffect }
