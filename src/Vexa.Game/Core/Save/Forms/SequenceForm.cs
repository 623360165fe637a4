/*
 * Stores arrays, lists, queues and sets as one array record each, and a null collection as no
 * record. The base class passes the collection to WriteShared and ReadShared, and the element form
 * handles the contents. On reading, Create makes the target from the stored length and Fill puts
 * the elements in afterwards. Subclasses differ only in how they expose their elements and take
 * them back.
 */
using System.Formats.Nrbf;
using System.Runtime.InteropServices;

namespace Vexa.Game.Core;

/// <summary>Collections that are one row of elements, stored as an array.</summary>
internal abstract class SequenceForm<TSequence, T>(ValueForm<T> element) : ValueForm<TSequence?>, ISharedForm where TSequence : class
{
    public override bool NeedsName => true;

    public virtual bool IsFilledLast => false;

    public override void Write(NrbfWriter writer, TSequence? value) => writer.WriteShared(value, this);

    public override TSequence? Read(NrbfReader reader, object? stored) =>
        stored is null ? null : (TSequence)reader.ReadShared((ArrayRecord)stored, this);

    public void WriteContent(NrbfWriter writer, int id, object value) => element.WriteArray(writer, id, GetElements((TSequence)value));

    public object Create(SerializationRecord stored) => Create(((ArrayRecord)stored).Lengths[0]);

    public void Fill(NrbfReader reader, object target, SerializationRecord stored) => Fill(reader, (TSequence)target, (ArrayRecord)stored);

    protected abstract ReadOnlySpan<T> GetElements(TSequence value);

    /// <summary>
    /// Arrays and lists come back already count elements long, as Fill writes into their slots;
    /// queues and sets stay empty with room for count.
    /// </summary>
    protected abstract TSequence Create(int count);

    protected abstract void Fill(NrbfReader reader, TSequence target, ArrayRecord stored);

    protected void ReadElements(NrbfReader reader, ArrayRecord stored, Span<T> elements) => element.ReadArray(reader, stored, elements);
}

internal sealed class ArrayForm<T>(ValueForm<T> element) : SequenceForm<T[], T>(element)
{
    protected override ReadOnlySpan<T> GetElements(T[] value) => value;

    protected override T[] Create(int count) => new T[count];

    protected override void Fill(NrbfReader reader, T[] target, ArrayRecord stored) => ReadElements(reader, stored, target);
}

internal sealed class ListForm<T>(ValueForm<T> element) : SequenceForm<List<T>, T>(element)
{
    /// <summary>
    /// This span looks straight into the list's own storage, so the list must not grow or shrink
    /// while it is written.
    /// </summary>
    protected override ReadOnlySpan<T> GetElements(List<T> value) => CollectionsMarshal.AsSpan(value);

    protected override List<T> Create(int count)
    {
        List<T> list = new(count);
        // Capacity alone leaves Count at 0, and Fill's span would then be empty. With a count of
        // 3, the span covers three slots to write to.
        CollectionsMarshal.SetCount(list, count);
        return list;
    }

    protected override void Fill(NrbfReader reader, List<T> target, ArrayRecord stored) =>
        ReadElements(reader, stored, CollectionsMarshal.AsSpan(target));
}

internal sealed class QueueForm<T>(ValueForm<T> element) : SequenceForm<Queue<T>, T>(element)
{
    protected override ReadOnlySpan<T> GetElements(Queue<T> value) => value.ToArray();

    protected override Queue<T> Create(int count) => new(count);

    protected override void Fill(NrbfReader reader, Queue<T> target, ArrayRecord stored)
    {
        // A queue gives no span to write into, so the elements are read into an array and enqueued
        // from the front, which keeps their order.
        T[] elements = new T[stored.Lengths[0]];
        ReadElements(reader, stored, elements);
        foreach (T value in elements)
        {
            target.Enqueue(value);
        }
    }
}

internal sealed class SetForm<T>(ValueForm<T> element) : SequenceForm<HashSet<T>, T>(element)
{
    /// <summary>
    /// A set places records by their hash, which may depend on their content, so they have to be
    /// filled before they are added.
    /// </summary>
    public override bool IsFilledLast => SavedTypes.IsRecord(typeof(T));

    protected override ReadOnlySpan<T> GetElements(HashSet<T> value) => value.ToArray();

    protected override HashSet<T> Create(int count) => new(count);

    protected override void Fill(NrbfReader reader, HashSet<T> target, ArrayRecord stored)
    {
        T[] elements = new T[stored.Lengths[0]];
        ReadElements(reader, stored, elements);
        // Equal elements merge into one here, where a dictionary's repeated key would throw.
        target.UnionWith(elements);
    }
}
