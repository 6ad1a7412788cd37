/*
 * Collects the record classes nested in three types, fills each by reflection, writes it as JSON,
 * reads that back and writes it again. The two texts must be equal, so a value that the reading
 * loses or changes shows as a difference.
 */
using System.Collections;
using System.Text.Json;

namespace Zuvanta.Tests;

/// <summary>What goes between game and server comes out as it went in.</summary>
public sealed class RecordTests
{
    static readonly Type[] sides = [typeof(OutGameAPIDataManager), typeof(NetworkGame), typeof(NetworkDataSetting)];

    /// <summary>
    /// GetNestedTypes gives public types only, and static classes count as abstract and drop out. A
    /// new record is tested without being listed here.
    /// </summary>
    public static TheoryData<Type> Records => [.. sides.SelectMany(static side => side.GetNestedTypes()).Where(static type => type is { IsClass: true, IsAbstract: false })];

    [Theory, MemberData(nameof(Records))]
    public void Records_survive_the_way(Type type)
    {
        string sent = CUtil.toJson(Fill(type, 1), prettyPrint: false);
        // Without IncludeFields the serializer would pass over the fields and leave them at their
        // defaults.
        Assert.Equal(sent, CUtil.toJson(JsonSerializer.Deserialize(sent, type, new JsonSerializerOptions { IncludeFields = true }), prettyPrint: false));
    }

    /// <summary>A record in which nothing has its usual value.</summary>
    static object Fill(Type type, int depth)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return "花札\"";
        if (type == typeof(DateTime)) return new DateTime(2026, 8, 15, 20, 30, 0, DateTimeKind.Utc);
        if (type == typeof(JsonElement)) return JsonSerializer.SerializeToElement(1.5f);
        if (type == typeof(bool)) return true;
        // 7 converts to the numeric types, but a char field would throw here.
        if (type.IsPrimitive) return Convert.ChangeType(7.0f, type);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Fill(type.GetElementType()!, depth), 0);
            return array;
        }
        object record = Activator.CreateInstance(type)!;
        // Ends the descent for records that contain their own type: one at depth 5 keeps what its
        // constructor gave it. Only fields add to the depth, not arrays, maps or lists.
        const int deepEnough = 5;
        if (record is IDictionary map) map["003"] = Fill(Ancestor(type).GetGenericArguments()[1], depth);
        else if (record is IList list) list.Add(Fill(type.GetGenericArguments()[0], depth));
        else if (depth < deepEnough)
            foreach (var field in type.GetFields())
                if (!field.IsStatic) field.SetValue(record, Fill(field.FieldType, depth + 1));
        return record;
    }

    /// <summary>
    /// A class derived from a generic dictionary has no type arguments of its own, so the value
    /// type is looked up on the nearest generic base.
    /// </summary>
    static Type Ancestor(Type map) => map.IsGenericType ? map : Ancestor(map.BaseType!);
}
