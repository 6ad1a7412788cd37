namespace Zuvanta.Collection;

/// <summary>Which side of the cards the album shows.</summary>
public enum FudaeViewState { FudaeFront, FudaeBack }
