/*
 * Turns an object graph into bytes, appended to a pooled buffer that grows on demand. WriteStream
 * puts down the header, the library and the root, then empties the queue; each form's WriteContent
 * gets this writer to write its values with, and WriteShared may queue further objects meanwhile.
 * Three dictionaries remember which objects, texts and class descriptions already have an id, so
 * that later uses shrink to a reference. A writer serves a single Encode call, since its ids and
 * position carry on and its buffer goes back to the pool at the end.
 */
using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// Encodes a whole object graph as one stream of the published MS-NRBF format. An object that several others refer to is
/// written once. Objects wait in a queue for their turn, so that chains of any length need no deep calls.
/// </summary>
public sealed class NrbfWriter
{
    private const string LibraryName = "Vexa.Game";
    private const int LibraryId = 1;
    /// <summary>
    /// The header names this id before the root is written, so the root has to take it. Counting
    /// starts from here: the first NewId gives 3.
    /// </summary>
    private const int RootId = 2;
    private const int StartCapacity = 1 << 16;
    /// <summary>
    /// A 32-bit length in groups of seven bits needs at most five bytes.
    /// </summary>
    private const int MaxBytesOfLength = 5;

    private readonly SavedTypes types;
    /// <summary>
    /// Compared by reference: two equal but separate objects each get a record, and one object met
    /// twice gets one. Texts are compared by content instead.
    /// </summary>
    private readonly Dictionary<object, int> objectIds = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<string, int> textIds = new(StringComparer.Ordinal);
    private readonly Dictionary<ClassDescription, int> describedClasses = [];
    private readonly Queue<(ISharedForm Form, int Id, object Value)> waiting = new();
    private byte[] buffer = ArrayPool<byte>.Shared.Rent(StartCapacity);
    private int position;
    private int lastId = RootId;

    private NrbfWriter(SavedTypes types) => this.types = types;

    /// <summary>The stream that holds <paramref name="root"/> and everything it refers to.</summary>
    /// <exception cref="NotSupportedException">The graph holds something that is no saved record.</exception>
    public static byte[] Encode(object root) => Encode(root, SavedTypes.Game);

    /// <param name="root">What the stream holds.</param>
    /// <param name="types">What it may hold.</param>
    /// <param name="room">How many bytes are left free after the stream.</param>
    internal static byte[] Encode(object root, SavedTypes types, int room = 0)
    {
        NrbfWriter writer = new(types);
        try
        {
            writer.WriteStream(root);
            // The array is not zeroed, so the extra room holds arbitrary bytes until the caller
            // fills it.
            byte[] stream = GC.AllocateUninitializedArray<byte>(writer.position + room);
            writer.buffer.AsSpan(0, writer.position).CopyTo(stream);
            return stream;
        }
        finally
        {
            // Read from the field only now, because Grow may have replaced the buffer that the
            // writer started with.
            ArrayPool<byte>.Shared.Return(writer.buffer);
        }
    }

    internal int NewId() => ++lastId;

    /// <summary>
    /// Copies the value as it lies in memory, so its size there is its size in the stream: an int
    /// takes four bytes, a byte one.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal void WritePlain<T>(T value) where T : unmanaged
    {
        Reserve(Unsafe.SizeOf<T>());
        Unsafe.WriteUnaligned(ref buffer[position], value);
        position += Unsafe.SizeOf<T>();
    }

    internal void WriteKind(RecordKind kind) => WritePlain((byte)kind);

    internal void WriteBytes(ReadOnlySpan<byte> bytes)
    {
        // Must come before the span is taken, as growing swaps the buffer.
        Reserve(bytes.Length);
        bytes.CopyTo(buffer.AsSpan(position));
        position += bytes.Length;
    }

    internal void WriteText(string? text)
    {
        if (text is null)
        {
            WriteKind(RecordKind.Null);
            return;
        }

        ref int id = ref CollectionsMarshal.GetValueRefOrAddDefault(textIds, text, out bool isKnown);
        if (isKnown)
        {
            WriteReferenceTo(id);
            return;
        }

        // Sets the dictionary entry through the reference, which holds only until textIds changes.
        // The first use of a text writes it in place; a second one finds this id and writes five
        // bytes.
        id = NewId();
        WriteTextRecord(id, text);
    }

    /// <summary>Writes a reference to an object whose own record follows later, once.</summary>
    internal void WriteShared(object? value, ISharedForm form)
    {
        if (value is null)
        {
            WriteKind(RecordKind.Null);
            return;
        }

        ref int id = ref CollectionsMarshal.GetValueRefOrAddDefault(objectIds, value, out bool isKnown);
        if (!isKnown)
        {
            // The id is known before the content is written, so objects that refer to each other
            // in a circle end in references instead of an endless loop.
            id = NewId();
            waiting.Enqueue((form, id, value));
        }

        WriteReferenceTo(id);
    }

    /// <summary>Writes a value whose place does not tell its type.</summary>
    internal void WriteAny(object? value)
    {
        if (value is null or string)
        {
            WriteText((string?)value);
        }
        else if (types.LayoutOf(value.GetType()) is { } layout)
        {
            WriteShared(value, layout);
        }
        else
        {
            // A value without a layout gets a new id and a full record at each place; it is not
            // looked up in objectIds.
            WriteNamed(NewId(), value);
        }
    }

    internal void WriteReferenceTo(int id)
    {
        WriteKind(RecordKind.Reference);
        WritePlain(id);
    }

    /// <summary>Opens a class record; the values of its members follow.</summary>
    internal void BeginClass(ClassDescription description, int id)
    {
        // The first object of a class carries the full description, and later ones point to its
        // id. If object 5 came first, object 9 writes only its kind, 9 and 5. The member values
        // that follow have no names, so they must keep the description's order.
        ref int describedBy = ref CollectionsMarshal.GetValueRefOrAddDefault(describedClasses, description, out bool isDescribed);
        if (isDescribed)
        {
            WriteKind(RecordKind.ClassWithId);
            WritePlain(id);
            WritePlain(describedBy);
            return;
        }

        describedBy = id;
        WriteKind(RecordKind.ClassWithMembersAndTypes);
        WritePlain(id);
        WriteBytes(description.Bytes);
        WritePlain(LibraryId);
    }

    private void WriteStream(object root)
    {
        WriteKind(RecordKind.StreamHeader);
        WritePlain(RootId);
        WritePlain(-1);
        WritePlain(1);
        WritePlain(0);
        // The library stands before the first class record, which refers to it by id.
        WriteKind(RecordKind.Library);
        WritePlain(LibraryId);
        WriteString(LibraryName);
        WriteRoot(root);
        // Writing one object may queue others, so the loop ends only when everything reachable is
        // written.
        while (waiting.TryDequeue(out (ISharedForm Form, int Id, object Value) next))
        {
            next.Form.WriteContent(this, next.Id, next.Value);
        }

        WriteKind(RecordKind.MessageEnd);
    }

    private void WriteRoot(object root)
    {
        if (root is string text)
        {
            WriteTextRecord(RootId, text);
        }
        else if (types.LayoutOf(root.GetType()) is { } layout)
        {
            // Registered before its content, so that a member pointing back to the root gets a
            // reference to it and no second record.
            objectIds.Add(root, RootId);
            layout.WriteContent(this, RootId, root);
        }
        else
        {
            WriteNamed(RootId, root);
        }
    }

    private void WriteNamed(int id, object value)
    {
        BeginClass(ClassDescription.NamedValue, id);
        WriteText(types.NameOf(value.GetType()));
        types.FormOf(value.GetType()).WriteBoxed(this, value);
    }

    private void WriteTextRecord(int id, string text)
    {
        WriteKind(RecordKind.ObjectString);
        WritePlain(id);
        WriteString(text);
    }

    private void WriteString(string text)
    {
        // The upper bound is three bytes for each char plus three. Up to 41 chars it is at most
        // 126, so the length surely fits one byte and the text is encoded once, behind a gap left
        // for it. From 42 chars on, the bytes are counted first.
        int most = Encoding.UTF8.GetMaxByteCount(text.Length);
        Reserve(most + MaxBytesOfLength);
        if (most <= sbyte.MaxValue)
        {
            int count = Encoding.UTF8.GetBytes(text, buffer.AsSpan(position + 1));
            buffer[position] = (byte)count;
            position += count + 1;
            return;
        }

        WriteLength(Encoding.UTF8.GetByteCount(text));
        position += Encoding.UTF8.GetBytes(text, buffer.AsSpan(position));
    }

    /// <summary>
    /// Writes seven bits at a time, lowest first, with the high bit set while more follow: 300
    /// becomes AC 02. It reserves nothing itself; WriteString has already done so.
    /// </summary>
    private void WriteLength(int length)
    {
        uint rest = (uint)length;
        for (; rest > sbyte.MaxValue; rest >>= 7)
        {
            buffer[position++] = (byte)(rest | 0x80);
        }

        buffer[position++] = (byte)rest;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Reserve(int count)
    {
        // Subtracting keeps the test from overflowing, which position + count could do.
        if (buffer.Length - position < count)
        {
            Grow(count);
        }
    }

    private void Grow(int count)
    {
        // Doubling keeps copies rare, and a larger request wins: with 60,000 of 65,536 bytes used
        // and 100,000 needed, 160,000 are rented. A sum beyond int throws here instead of turning
        // negative.
        byte[] larger = ArrayPool<byte>.Shared.Rent(Math.Max(buffer.Length * 2, checked(position + count)));
        buffer.AsSpan(0, position).CopyTo(larger);
        ArrayPool<byte>.Shared.Return(buffer);
        buffer = larger;
    }
}
