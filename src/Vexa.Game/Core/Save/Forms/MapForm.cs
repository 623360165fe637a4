/*
 * Stores a dictionary as a class record that refers to two arrays, in which a key and its value
 * share an index: {a: 1, b: 2} becomes [a, b] and [1, 2]. Writing goes through WriteShared and
 * reading through ReadShared, with this form supplying the content. Create makes the empty
 * dictionary and Fill adds the entries later, so that references to it can exist in between.
 */
using System.Formats.Nrbf;

namespace Vexa.Game.Core;

/// <summary>Dictionaries, stored as an array of keys and one of values; they keep their order.</summary>
internal sealed class MapForm<TKey, TValue>(ValueForm<TKey> key, ValueForm<TValue> value) : ValueForm<Dictionary<TKey, TValue>?>, ISharedForm
    where TKey : notnull
{
    public override bool NeedsName => true;

    /// <summary>
    /// Record keys must be whole before they are added, because their place in the dictionary may
    /// depend on their content.
    /// </summary>
    public bool IsFilledLast => SavedTypes.IsRecord(typeof(TKey));

    public override void Write(NrbfWriter writer, Dictionary<TKey, TValue>? map) => writer.WriteShared(map, this);

    public override Dictionary<TKey, TValue>? Read(NrbfReader reader, object? stored) =>
        stored is null ? null : (Dictionary<TKey, TValue>)reader.ReadShared((ClassRecord)stored, this);

    public void WriteContent(NrbfWriter writer, int id, object map)
    {
        Dictionary<TKey, TValue> entries = (Dictionary<TKey, TValue>)map;
        // Both ids are taken first, since the class record names the arrays before they are
        // written.
        int keysId = writer.NewId();
        int valuesId = writer.NewId();
        writer.BeginClass(ClassDescription.Map, id);
        writer.WriteReferenceTo(keysId);
        writer.WriteReferenceTo(valuesId);
        key.WriteArray(writer, keysId, entries.Keys.ToArray());
        value.WriteArray(writer, valuesId, entries.Values.ToArray());
    }

    public object Create(SerializationRecord stored) => new Dictionary<TKey, TValue>();

    public void Fill(NrbfReader reader, object target, SerializationRecord stored)
    {
        ClassRecord map = (ClassRecord)stored;
        TKey[] keys = ReadArray(reader, map, ClassDescription.MapKeys, key);
        TValue[] values = ReadArray(reader, map, ClassDescription.MapValues, value);
        Dictionary<TKey, TValue> entries = (Dictionary<TKey, TValue>)target;
        entries.EnsureCapacity(keys.Length);
        for (int i = 0; i < keys.Length; i++)
        {
            // Add throws on a repeated or null key, so such a file fails to load rather than
            // losing an entry.
            entries.Add(keys[i], values[i]);
        }
    }

    private static T[] ReadArray<T>(NrbfReader reader, ClassRecord map, string member, ValueForm<T> form)
    {
        // The stored length passes the reader's check before it decides the size of an allocation.
        ArrayRecord stored = reader.CheckLength(map.GetArrayRecord(member) ?? throw new InvalidDataException("A dictionary lacks its entries."));
        T[] elements = new T[stored.Lengths[0]];
        form.ReadArray(reader, stored, elements);
        return elements;
    }
}
