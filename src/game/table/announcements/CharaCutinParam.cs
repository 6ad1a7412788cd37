namespace Zuvanta.Table;

/// <summary>One way for a girl to come on, stay and leave. Empty names and zeros stand for none.</summary>
public sealed record CharaCutinParam(
    string id, int fileNameBaseIndex, string inAnimeName, string loopAnimeName, string outAnimeName, int frontEffectBaseIndex, int backEffectBaseIndex);
