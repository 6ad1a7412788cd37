namespace Zuvanta.Shop;

/// <summary>What a launcher's store says about its last failure.</summary>
public sealed record StoreError(string Kind, int Code, string Message)
{
    /// <summary>The codes with which the player has to sign in to the launcher again: no token, a false one, one that has run out, none set, one of somebody else.</summary>
    static readonly int[] ofSignIn = [NoToken, 500303, 500304, 500309, 500310];

    public const int NoToken = 300002;

    public bool IsOfSignIn => ofSignIn.Contains(Code);

    public override string ToString() => $"kind:{Kind} , code:{Code} , message:{Message}";
}
