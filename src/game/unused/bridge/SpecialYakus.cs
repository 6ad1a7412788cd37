namespace Zuvanta.Bridge;

/// <summary>The special results of a hana-awase round that a result view can name.</summary>
public enum SpecialYakus { Fuke, OyaNakaHacchoBikiJyuccho }
