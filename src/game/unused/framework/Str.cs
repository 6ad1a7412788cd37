namespace Zuvanta.Framework;

/// <summary>The few fixed texts of the message about a failed connection.</summary>
public static class Str
{
    public static lang langID = lang.ja;

    static readonly string[] texts =
    [
        "キャンセル",
        "リトライ",
        "通信エラー",
        "通信エラーが発生しました。\n電波強度、ネットワーク設定などを\n確認してください。",
        "通信エラーが発生しました。\n電波強度、ネットワーク設定などを\n確認してください。\n({0})",
    ];

    /// <summary>A text by its id; none for an id that doesn't exist.</summary>
    public static string? load(int id) => langID == lang.ja && id >= 0 && id < texts.Length ? texts[id] : null;

    public static string? load(int id, params object[] values) => load(id) is { } text ? string.Format(text, values) : null;

    public enum lang { ja }

    public static class id
    {
        public const int cancel = 0, retry = 1, error_net_title = 2, error_net = 3, error_net_fmt = 4;
    }
}
