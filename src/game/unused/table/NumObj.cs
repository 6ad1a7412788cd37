namespace Zuvanta.Table;

/// <summary>A number in pictures: the children are its digits from the ones up. Only the earlier table writes this way.</summary>
public sealed class NumObj : Component
{
    /// <summary>Place of the minus sign after the ten digits, where the pictures have one.</summary>
    const int Minus = 10;

    public int Value { get; private set; }
    public bool IsUnknown { get; private set; }

    /// <param name="sprites">The digits from 0 to 9, and perhaps a minus sign.</param>
    public void SetValue(int value, IReadOnlyList<Sprite> sprites)
    {
        Value = value;
        IsUnknown = false;
        var places = Object.Children;
        var digits = new int[places.Count];
        long rest = Math.Abs((long)value);
        for (int k = 0; k < digits.Length; k++, rest /= 10) Show(places[k], sprites[digits[k] = (int)(rest % 10)]);
        bool hasMinus = sprites.Count > Minus;
        for (int k = digits.Length - 1; k > 0; k--)
        {
            if (value <= 0 && hasMinus && digits[k - 1] != 0)
            {
                Show(places[k], sprites[Minus]);
                hasMinus = false;
            }
            else if (digits[k] != 0) break;
            else places[k].ActiveSelf = false;
        }
    }

    /// <summary>Shows a dash, or nothing where there is no picture of one.</summary>
    public void SetUnknown(IReadOnlyList<Sprite> sprites)
    {
        IsUnknown = true;
        foreach (var place in Object.Children) place.ActiveSelf = false;
        if (sprites.Count > Minus && Object.Children.Count > 0) Show(Object.Children[0], sprites[Minus]);
    }

    static void Show(SceneObject place, Sprite sprite)
    {
        place.ActiveSelf = true;
        place.GetOrAdd<Picture>().Sprite = sprite;
    }
}
