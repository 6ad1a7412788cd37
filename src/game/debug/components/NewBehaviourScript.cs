namespace Zuvanta.Debug;

/// <summary>Does nothing; some scenes of developers name it.</summary>
public sealed class NewBehaviourScript : Component;
