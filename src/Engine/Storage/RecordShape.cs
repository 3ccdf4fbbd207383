/*
 * Works out, per type and form, the ordered names and fields of its JSON, and caches them. Of
 * calls Describe for a new pair; that puts the base type's shape first by going back through Of,
 * then asks StoredName about the type's own fields, where null leaves a field out. Callers get the
 * cached array itself, so they must not change it. Create stands apart and makes the object to be
 * filled.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vantrel.Engine.Storage;

internal enum JsonForm { Record, Map }

/// <summary>Which fields of a type are stored, under which names and in which order. Changing any of these changes the files.</summary>
internal static class RecordShape
{
    /// <summary>
    /// DeclaredOnly keeps inherited fields from appearing twice, as Describe already takes them
    /// from the parent's shape.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<(Type, JsonForm), (string Name, FieldInfo Field)[]> _shapes = new();

    public static (string Name, FieldInfo Field)[] Of(Type type, JsonForm form) => _shapes.GetOrAdd((type, form), Describe);

    private static (string, FieldInfo)[] Describe((Type Type, JsonForm Form) key) =>
    [
        .. key.Type.BaseType is { } parent ? Of(parent, key.Form) : [],
        .. from field in key.Type.GetFields(Own)
           orderby field.MetadataToken
           let name = StoredName(field, key.Form)
           where name is not null
           select (name, field),
    ];

    private static string? StoredName(FieldInfo field, JsonForm form)
    {
        // The value of an auto-property sits in its backing field but its attributes may sit on
        // the property, so Mark needs both.
        var property = field.DeclaringType!.GetProperties(Own)
            .FirstOrDefault(candidate => field.Name == $"<{candidate.Name}>k__BackingField");
        TMark? Mark<TMark>() where TMark : Attribute => field.GetCustomAttribute<TMark>() ?? property?.GetCustomAttribute<TMark>();

        var isMap = field.FieldType.IsAssignableTo(typeof(IDictionary));
        var isStorable = !field.FieldType.IsAssignableTo(typeof(Delegate)) && !(isMap && form == JsonForm.Record);
        // This comes before the test for Stored, so that mark cannot bring back a delegate, or a
        // dictionary in the Record form.
        if (Mark<NotStoredAttribute>() is not null || !isStorable)
            return null;
        if (Mark<StoredAttribute>() is { } stored)
            return stored.Name ?? field.Name;
        if (field.IsPublic)
            return field.DeclaringType.Namespace == typeof(Vector3).Namespace ? field.Name.ToLowerInvariant() : field.Name;
        // An unmarked, non-public field counts only as the backing of a property with a public
        // getter: Count is stored as "Count" in the Map form and left out of a Record.
        return form == JsonForm.Map && property?.GetMethod?.IsPublic == true ? property.Name : null;
    }

    /// <summary>Makes a record through the constructor that needs no arguments; a type without one starts out all zero.</summary>
    public static object Create(Type type) =>
        type.GetConstructors(Own).Where(constructor => constructor.GetParameters().All(parameter => parameter.HasDefaultValue))
            .MinBy(constructor => constructor.GetParameters().Length) is { } found
            ? found.Invoke([.. found.GetParameters().Select(parameter => parameter.DefaultValue)])
            : RuntimeHelpers.GetUninitializedObject(type);
}
