using System.Formats.Nrbf;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Vexa.Game.Core;

/// <summary>How the objects of one record class stand in a save file: all their fields, inherited and private ones included.</summary>
internal sealed class RecordLayout : ISharedForm
{
    private const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly Type type;
    private readonly RecordMember[] members;
    private readonly ClassDescription description;
    private readonly Lazy<object?> template;

    public RecordLayout(Type type, SavedTypes types)
    {
        this.type = type;
        members = [.. ListMembers(type, types)];
        description = new ClassDescription(types.NameOf(type), [.. members.Select(member => (member.Name, member.Form))]);
        template = new Lazy<object?>(() => CreateTemplate(type));
    }

    public bool IsFilledLast => false;

    public IReadOnlyList<RecordMember> Members => members;

    /// <summary>An object as its constructor without arguments leaves it, which shows the value of members that a file lacks.</summary>
    public object? Template => template.Value;

    public void WriteContent(NrbfWriter writer, int id, object value)
    {
        writer.BeginClass(description, id);
        foreach (RecordMember member in members)
        {
            member.Write(writer, value);
        }
    }

    public object Create(SerializationRecord stored) => RuntimeHelpers.GetUninitializedObject(type);

    public void Fill(NrbfReader reader, object target, SerializationRecord stored) => reader.FillRecord(this, target, (ClassRecord)stored);

    private static List<RecordMember> ListMembers(Type type, SavedTypes types)
    {
        List<RecordMember> found = [];
        HashSet<string> names = [];
        foreach (Type owner in ListHierarchy(type))
        {
            foreach (FieldInfo field in owner.GetFields(OwnMembers).Where(IsStored))
            {
                string name = GetMemberName(field);
                if (!names.Add(name))
                {
                    // A class and its base may each have a member of that name.
                    name = SavedNameAttribute.Of(owner) + "+" + name;
                    names.Add(name);
                }

                found.Add(CreateMember(field, name, types));
            }
        }

        return found;
    }

    private static RecordMember CreateMember(FieldInfo field, string name, SavedTypes types)
    {
        try
        {
            return RecordMember.Create(field, name, types);
        }
        catch (NotSupportedException exception)
        {
            throw new NotSupportedException($"{field.DeclaringType}.{name}: {exception.Message}", exception);
        }
    }

    /// <summary>The class and its bases, the most basic one first.</summary>
    private static IEnumerable<Type> ListHierarchy(Type type)
    {
        Stack<Type> hierarchy = new();
        for (Type? owner = type; owner is not null && owner != typeof(object) && owner != typeof(ValueType); owner = owner.BaseType)
        {
            hierarchy.Push(owner);
        }

        return hierarchy;
    }

    private static bool IsStored(FieldInfo field) =>
        !field.IsDefined(typeof(NotStoredAttribute), inherit: false) && FindProperty(field)?.IsDefined(typeof(NotStoredAttribute), inherit: false) != true;

    private static string GetMemberName(FieldInfo field) =>
        FindProperty(field) is { } property ? SavedNameAttribute.Of(property) : GetPlainName(SavedNameAttribute.Of(field));

    private static PropertyInfo? FindProperty(FieldInfo field) => field.DeclaringType!.GetProperty(GetPlainName(field.Name), OwnMembers);

    /// <summary>The value behind a property ("&lt;Name&gt;k__BackingField") is kept under the property's own name.</summary>
    private static string GetPlainName(string name) => name[0] == '<' ? name[1..name.IndexOf('>')] : name;

    private static object? CreateTemplate(Type type)
    {
        // Constructors draw ids and figures: not from the chance of the game that is being loaded.
        using IDisposable ownWorld = new GameWorld(saveRoot: "", seed: 0).Enter();
        return type.GetConstructor(OwnMembers, [])?.Invoke(null);
    }
}
