/*
 * Maps types to the names and forms they have in save files, and names back to types. The
 * constructor fills one table of names; Find resolves a name against it, composing arrays and
 * generic types from its entries. NameOf spells a type and has Find read the spelling back before
 * giving it out. FormOf builds a form on first request and calls itself for element types and type
 * arguments, while LayoutOf describes records only. Answers are kept in concurrent dictionaries,
 * and the name table isn't changed after construction.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;

namespace Vexa.Game.Core;

/// <summary>
/// The closed list of what a save file may hold: the game's saved records, plain values, texts and the ordinary collections
/// of them. It answers how each of them stands in a file, and which type a name in a file means.
/// </summary>
internal sealed class SavedTypes
{
    public static readonly ValueForm TextForm = new TextForm();
    public static readonly ValueForm AnyForm = new AnyForm<object>();

    /// <summary>
    /// Game is initialized further down, and its constructor reads this table, CollectionForms and
    /// FrameworkRecords. Static initializers run in textual order, so all three must stay above
    /// Game, or it would find them null.
    /// </summary>
    private static readonly Dictionary<Type, ValueForm> PlainForms = new()
    {
        [typeof(bool)] = new PlainForm<bool>(PrimitiveKind.Boolean),
        [typeof(byte)] = new PlainForm<byte>(PrimitiveKind.Byte),
        [typeof(sbyte)] = new PlainForm<sbyte>(PrimitiveKind.SByte),
        [typeof(short)] = new PlainForm<short>(PrimitiveKind.Int16),
        [typeof(ushort)] = new PlainForm<ushort>(PrimitiveKind.UInt16),
        [typeof(int)] = new PlainForm<int>(PrimitiveKind.Int32),
        [typeof(uint)] = new PlainForm<uint>(PrimitiveKind.UInt32),
        [typeof(long)] = new PlainForm<long>(PrimitiveKind.Int64),
        [typeof(ulong)] = new PlainForm<ulong>(PrimitiveKind.UInt64),
        [typeof(float)] = new PlainForm<float>(PrimitiveKind.Single),
        [typeof(double)] = new PlainForm<double>(PrimitiveKind.Double),
        [typeof(TimeSpan)] = new PlainForm<TimeSpan>(PrimitiveKind.TimeSpan),
        [typeof(DateTime)] = new PlainForm<DateTime>(PrimitiveKind.DateTime),
    };

    private static readonly Dictionary<Type, Type> CollectionForms = new()
    {
        [typeof(List<>)] = typeof(ListForm<>),
        [typeof(Queue<>)] = typeof(QueueForm<>),
        [typeof(HashSet<>)] = typeof(SetForm<>),
        [typeof(Dictionary<,>)] = typeof(MapForm<,>),
        [typeof(Nullable<>)] = typeof(NullableForm<>),
    };

    /// <summary>The framework's own small records.</summary>
    private static readonly Type[] FrameworkRecords =
        [typeof(KeyValuePair<,>), typeof(ValueTuple<,>), typeof(ValueTuple<,,>), typeof(ValueTuple<,,,>)];

    private readonly Dictionary<string, Type> namedTypes = [];
    private readonly ConcurrentDictionary<Type, ValueForm> forms = new();
    /// <summary>
    /// Null is a kept answer as well: the type was asked for and is no record.
    /// </summary>
    private readonly ConcurrentDictionary<Type, RecordLayout?> layouts = new();
    private readonly ConcurrentDictionary<Type, string> names = new();
    private readonly ConcurrentDictionary<string, Type> foundTypes = new();

    public SavedTypes(params Assembly[] assemblies)
        : this(assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsDefined(typeof(SavedRecordAttribute), inherit: false)))
    {
    }

    /// <exception cref="InvalidOperationException">Two records would have the same name in a file.</exception>
    public SavedTypes(IEnumerable<Type> records)
    {
        Records = [.. records];
        // char, string and object stand in none of the tables, yet CreateForm accepts them, so
        // they get their names here.
        foreach (Type type in Records.Concat(PlainForms.Keys).Concat(CollectionForms.Keys).Concat(FrameworkRecords).Concat([typeof(char), typeof(string), typeof(object)]))
        {
            string name = SavedNameAttribute.Of(type);
            // Names carry no namespace, so two records called the same in different namespaces
            // collide here, at construction, unless one bears a SavedName.
            if (ClassDescription.IsReserved(name) || !namedTypes.TryAdd(name, type))
            {
                throw new InvalidOperationException($"{type} needs another name: save files already call something else \"{name}\".");
            }
        }
    }

    /// <summary>What the game's own save files may hold.</summary>
    public static SavedTypes Game { get; internal set; } = new(typeof(SavedTypes).Assembly);

    /// <summary>Every type marked as a saved record.</summary>
    public IReadOnlyList<Type> Records { get; }

    public static bool IsRecord(Type type)
    {
        // FrameworkRecords lists open definitions, so KeyValuePair<string, int> has to be reduced
        // to KeyValuePair<,> first. Enums are no records even when marked, because they are stored
        // as numbers.
        Type definition = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
        return !type.IsEnum && (definition.IsDefined(typeof(SavedRecordAttribute), inherit: false) || FrameworkRecords.Contains(definition));
    }

    public static NotSupportedException NotStorable(Type type) => new($"A save file can't hold a {type}: it is no saved record.");

    /// <summary>How values of a declared type stand in a file.</summary>
    public ValueForm FormOf(Type type) => forms.GetOrAdd(type, CreateForm);

    /// <summary>How objects of a record class stand in a file; nothing for what is no record.</summary>
    public RecordLayout? LayoutOf(Type type) =>
        layouts.TryGetValue(type, out RecordLayout? known) ? known : layouts.GetOrAdd(type, IsRecord(type) ? new RecordLayout(type, this) : null);

    /// <summary>The type's name in files. It holds neither assembly nor namespace, so that files outlive every move of a type.</summary>
    public string NameOf(Type type) => names.GetOrAdd(type, CreateName);

    /// <summary>The type that a file names.</summary>
    /// <exception cref="InvalidDataException">The type is not on the list.</exception>
    public Type Find(string name) => foundTypes.TryGetValue(name, out Type? known) ? known : Remember(name, Find(TypeName.Parse(name)));

    private Type Find(TypeName name)
    {
        if (name.IsSZArray)
        {
            return Find(name.GetElementType()).MakeArrayType();
        }

        if (name.IsConstructedGenericType)
        {
            // Definition and arguments are looked up one by one, so a list is accepted only if its
            // element type is.
            return Find(name.GetGenericTypeDefinition()).MakeGenericType([.. name.GetGenericArguments().Select(Find)]);
        }

        return namedTypes.TryGetValue(GetBareName(name.FullName), out Type? type)
            ? type
            : throw new InvalidDataException($"The file holds a \"{name.FullName}\", which no save file may hold.");
    }

    private Type Remember(string name, Type type)
    {
        foundTypes[name] = type;
        return type;
    }

    private string CreateName(Type type)
    {
        string name = Spell(type);
        try
        {
            // The comparison catches spellings that lead to another type: int[,] is spelled
            // "Int32[]" and comes back as int[], and an unlisted class may share its bare name
            // with a listed one.
            return Find(name) == type ? name : throw NotStorable(type);
        }
        catch (InvalidDataException)
        {
            throw NotStorable(type);
        }
    }

    private static string Spell(Type type)
    {
        if (type.IsArray)
        {
            return Spell(type.GetElementType()!) + "[]";
        }

        // Each argument gets brackets of its own: Dictionary<string, int> becomes
        // "Dictionary`2[[String],[Int32]]".
        return type.IsConstructedGenericType
            ? $"{Spell(type.GetGenericTypeDefinition())}[{string.Join(",", type.GetGenericArguments().Select(argument => $"[{Spell(argument)}]"))}]"
            : SavedNameAttribute.Of(type);
    }

    /// <summary>Without the namespace, which older files still hold.</summary>
    private static string GetBareName(string fullName) => fullName[(fullName.LastIndexOf('.') + 1)..];

    private ValueForm CreateForm(Type type)
    {
        if (PlainForms.TryGetValue(type, out ValueForm? plain))
        {
            return plain;
        }

        if (type == typeof(string))
        {
            return TextForm;
        }

        // Both are value types but no records, so this must come before the value type check,
        // which would refuse them. An enum over byte goes through the form of byte.
        if (type.IsEnum || type == typeof(char))
        {
            Type number = type.IsEnum ? type.GetEnumUnderlyingType() : typeof(ushort);
            return Create(typeof(CastForm<,>), [type, number], FormOf(number));
        }

        if (type.IsSZArray)
        {
            Type element = type.GetElementType()!;
            return Create(typeof(ArrayForm<>), [element], FormOf(element));
        }

        // Nullable<> is a value type too and has to be caught here, before the check below refuses
        // it.
        if (type.IsGenericType && CollectionForms.TryGetValue(type.GetGenericTypeDefinition(), out Type? form))
        {
            Type[] arguments = type.GetGenericArguments();
            return Create(form, arguments, [.. arguments.Select(FormOf)]);
        }

        if (type.IsValueType)
        {
            return IsRecord(type) ? Create(typeof(StructForm<>), [type], this) : throw NotStorable(type);
        }

        // The form is made without looking at the class's members, so a record that holds a list
        // of its own kind doesn't recurse endlessly.
        return type == typeof(object) || type.IsInterface || IsRecord(type) ? Create(typeof(AnyForm<>), [type]) : throw NotStorable(type);
    }

    /// <summary>
    /// The form's constructor is matched to the parts at run time: a changed parameter list still
    /// compiles and fails only when such a type is first asked for.
    /// </summary>
    private static ValueForm Create(Type form, Type[] arguments, params object[] parts) =>
        (ValueForm)Activator.CreateInstance(form.MakeGenericType(arguments), parts)!;
}
