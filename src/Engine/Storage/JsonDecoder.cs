using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Vantrel.Engine.Storage;

/// <summary>The reading half of <see cref="Json"/> and <see cref="JsonMap"/>.</summary>
internal sealed class JsonDecoder(JsonForm form)
{
    public static object? Decode(string? text, Type type, JsonForm form)
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        var tree = JsonTree.Parse(text);
        if (form == JsonForm.Record && !tree.IsMissing && !tree.IsObject)
            throw Mismatch(tree, type);
        return tree.IsMissing ? null : new JsonDecoder(form).Read(tree, type);
    }

    private object? Read(JsonTree tree, Type type, object? present = null)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(JsonTree))
            return tree;
        if (type == typeof(TimeSpan))
            return StoredTime.ReadSpan(tree.Text);
        if (type.IsAssignableTo(typeof(IConvertible)))
            return ReadPlain(tree, type);
        if (tree.IsArray && type.IsAssignableTo(typeof(IEnumerable)))
            return ReadList(tree, type);
        if (type.IsAssignableTo(typeof(IDictionary)) && tree.IsObject)
            return ReadMap(tree, type);
        var isCollection = type.IsAssignableTo(typeof(IEnumerable)) && RecordShape.Of(type, form).Length == 0;
        if (isCollection || !(tree.IsObject || tree.IsMissing))
            throw Mismatch(tree, type);
        return ReadRecord(tree, present ?? RecordShape.Create(type));
    }

    private static object ReadPlain(JsonTree tree, Type type)
    {
        if (type.IsEnum)
            return Enum.TryParse(type, tree.Text, ignoreCase: true, out var named) ? named : throw Mismatch(tree, type);
        try
        {
            return Type.GetTypeCode(type) switch
            {
                TypeCode.String => tree.Text ?? "",
                TypeCode.DateTime => StoredTime.Read(tree.Text),
                TypeCode.Boolean => tree.Flag ?? throw Mismatch(tree, type),
                TypeCode.Single or TypeCode.Double or TypeCode.Char =>
                    Convert.ChangeType(tree.Text ?? "", type, CultureInfo.InvariantCulture),
                TypeCode.Decimal => Number(tree),
                _ => Convert.ChangeType(decimal.Truncate(Number(tree)), type, CultureInfo.InvariantCulture),
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw Mismatch(tree, type);
        }
    }

    private static decimal Number(JsonTree tree) => decimal.Parse(tree.Text ?? "", NumberStyles.Float, CultureInfo.InvariantCulture);

    private object ReadList(JsonTree tree, Type type)
    {
        var itemType = type.GetElementType() ?? type.GenericTypeArguments[0];
        var trees = tree.Items.ToArray();
        var items = Array.CreateInstance(itemType, trees.Length);
        for (var index = 0; index < trees.Length; index++)
            items.SetValue(Read(trees[index], itemType), index);
        if (type.IsArray)
            return items;
        var listType = type.IsInterface ? typeof(List<>).MakeGenericType(itemType) : type;
        return Activator.CreateInstance(listType, [items])!;
    }

    private IDictionary ReadMap(JsonTree tree, Type type)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        var keyType = type.GenericTypeArguments[0];
        var valueType = type.GenericTypeArguments[1];
        foreach (var (name, value) in tree.Members.Where(member => !member.Value.IsMissing))
        {
            var key = keyType.IsEnum ? Enum.Parse(keyType, name) : Convert.ChangeType(name, keyType, CultureInfo.InvariantCulture);
            map[key] = Read(value, valueType);
        }
        return map;
    }

    private object ReadRecord(JsonTree tree, object record)
    {
        foreach (var (name, field) in RecordShape.Of(record.GetType(), form))
            if (Member(tree, name) is { IsMissing: false } member)
                field.SetValue(record, Read(member, field.FieldType, field.GetValue(record)));
        (record as IStoredRecord)?.AfterRead();
        return record;
    }

    private JsonTree Member(JsonTree tree, string name) =>
        form == JsonForm.Record || tree.Has(name)
            ? tree[name]
            : tree.Members.FirstOrDefault(member => member.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;

    private static JsonException Mismatch(JsonTree tree, Type type) =>
        new($"A JSON value of the kind {tree.Kind} cannot be read as {type.Name}.");
}
