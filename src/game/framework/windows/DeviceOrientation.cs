namespace Zuvanta.Framework;

/// <summary>How the screen is held.</summary>
public enum DeviceOrientation { Portrait, LandscapeLeft }
