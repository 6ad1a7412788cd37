using System.Text;
using System.Text.RegularExpressions;

namespace Zuvanta.Platform;

/// <summary>A family of addresses, such as "Chara_{v}/main_character_icon_{v}"; a name that stands twice must have the same value.</summary>
sealed partial class AddressPattern
{
    readonly Regex regex;

    public AddressPattern(string pattern)
    {
        var text = new StringBuilder("^");
        var names = new HashSet<string>();
        int done = 0;
        foreach (Match name in Names().Matches(pattern))
        {
            text.Append(Regex.Escape(pattern[done..name.Index]));
            string id = name.Groups[1].Value;
            text.Append(names.Add(id) ? $"(?<{id}>[^/]+?)" : $@"\k<{id}>");
            done = name.Index + name.Length;
        }
        regex = new Regex(text.Append(Regex.Escape(pattern[done..])).Append(@"\z").ToString(), RegexOptions.CultureInvariant);
    }

    /// <summary>The values of the names in this address, or none when it doesn't belong to the family.</summary>
    public IReadOnlyDictionary<string, string>? Match(string address)
    {
        var match = regex.Match(address);
        return match.Success ? match.Groups.Values.Skip(1).ToDictionary(group => group.Name, group => group.Value) : null;
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Names();
}
