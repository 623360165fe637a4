/*
 * Checks that NrbfWriter and NrbfReader carry values through bytes and back, and that the reader
 * turns bad input down with InvalidDataException. Most round trips go through Copy, which encodes
 * and decodes with the shared Types; other tests use .NET's NrbfDecoder as an independent reader
 * or edit the encoded bytes before decoding. Calls without Types fall back on another set of
 * records, which doesn't contain the sample classes, and the refusal tests build on that
 * difference.
 */
using System.Collections;
using System.Formats.Nrbf;
using System.Text;

namespace Vexa.Game.Tests.Core;

public sealed class NrbfTests
{
    /// <summary>
    /// Covers the game's assembly and this one, because the sample records live here. Leaving it
    /// out of a call makes SampleNode an unknown record.
    /// </summary>
    private static readonly SavedTypes Types = new(typeof(SavedTypes).Assembly, typeof(NrbfTests).Assembly);

    /// <summary>
    /// The values sit at edges: extremes of the number types, text outside ASCII, a string of
    /// 70,000 characters, repeated and null strings, empty inner arrays, and keys in unsorted
    /// order.
    /// </summary>
    public static TheoryData<object> Values =>
    [
        true,
        'ß',
        (byte)200,
        (sbyte)-3,
        short.MinValue,
        ushort.MaxValue,
        -5,
        uint.MaxValue,
        long.MinValue,
        ulong.MaxValue,
        1.5f,
        double.NaN,
        "",
        "Zoë 日本 🏀",
        new string('x', 70_000),
        new DateTime(2026, 3, 1, 12, 30, 0, DateTimeKind.Utc),
        TimeSpan.FromTicks(-7),
        SampleKind.Some,
        new[] { 1, 2, 3 },
        new[] { "a", null, "a" },
        new[] { new[] { true }, [] },
        new List<double> { 1, double.NegativeInfinity },
        new List<int?> { 1, null },
        new List<SampleKind> { SampleKind.Some, SampleKind.None },
        new List<DateTime> { DateTime.UnixEpoch },
        new List<object?> { 1, "two", null, SampleKind.Some, new List<int> { 4 } },
        new List<(string, int)> { ("a", 1), ("b", 2) },
        new Queue<string>(["first", "second"]),
        new HashSet<int> { 3, 1, 2 },
        new Dictionary<string, int> { ["z"] = 1, ["a"] = 2, ["m"] = 3 },
        new Dictionary<int, List<string>> { [7] = ["seven"], [-1] = [] },
        new Dictionary<SampleKind, bool?> { [SampleKind.Some] = null, [SampleKind.None] = true },
    ];

    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void A_value_comes_back_as_it_was(object value)
    {
        object read = Copy(value);

        // Types are compared first because Assert.Equal goes by the elements of a collection, so a
        // list read back as an array could pass the next line.
        Assert.Equal(value.GetType(), read.GetType());
        Assert.Equal(value, read);
        // Dictionaries count as equal whatever their order, so the keys are also compared as
        // sequences: z, a, m must not come back as a, m, z.
        if (value is IDictionary)
        {
            Assert.Equal(((IDictionary)value).Keys.Cast<object>(), ((IDictionary)read).Keys.Cast<object>());
        }
    }

    [Fact]
    public void A_graph_keeps_its_shape_and_every_member()
    {
        using TestWorld world = new();
        // The graph holds a cycle (first to second to first) and one list reached by two ways, as
        // first.Friends and as second.Anything. A reader that copied instead of linking would fail
        // the Same checks below.
        SampleNode first = new SampleNode { BaseSecret = 5, OwnSecret = 6, Passing = "not kept" }.Called("first");
        SampleNode second = new() { Next = first, Anything = first.Friends };
        first.Next = second;
        first.Friends.AddRange([second, first]);
        first.Anything = new SamplePoint { X = 4, Label = "four", Children = [new SamplePoint { X = 5 }] };

        SampleNode read = Copy(first);

        Assert.Same(read, read.Next!.Next);
        Assert.Same(read.Next, read.Friends[0]);
        Assert.Same(read.Friends, read.Next.Anything);
        // Base and derived class each have a private field called secret, so 5 and 6 show that the
        // two are kept apart. Passing is marked NotStored and comes back null.
        Assert.Equal((5, 6, "first", "fixed", null), (read.BaseSecret, read.OwnSecret, read.Name, read.Fixed, read.Passing));
        SamplePoint point = Assert.IsType<SamplePoint>(read.Anything);
        Assert.Equal((4, "four", 5), (point.X, point.Label, point.Children![0].X));
    }

    [Fact]
    public void A_chain_of_any_length_needs_no_deep_calls()
    {
        SampleNode first = new();
        SampleNode last = first;
        for (int i = 0; i < 100_000; i++)
        {
            // The inner assignment links the new node to the old last, and only then does last
            // move on to it.
            last = last.Next = new SampleNode();
        }

        int length = 0;
        for (SampleNode? node = Copy(first); node is not null; node = node.Next)
        {
            length++;
        }

        // The first node and the 100,000 added in the loop. One call per link would risk a stack
        // overflow, which ends the test process instead of failing a test.
        Assert.Equal(100_001, length);
    }

    [Fact]
    public void The_stream_is_of_the_published_format()
    {
        using MemoryStream stream = new(NrbfWriter.Encode(new SampleNode { OwnSecret = 6, Friends = [new SampleNode()] }.Called("first"), Types));

        // The stream is left open so that its position can be read at the end.
        ClassRecord record = NrbfDecoder.DecodeClassRecord(stream, leaveOpen: true);

        Assert.Equal(nameof(SampleNode), record.TypeName.FullName);
        Assert.Equal("first", record.GetString("Name"));
        // The base class's secret has its bare name and still its initial 1; the derived one is
        // told apart by the prefix with its class.
        Assert.Equal((1, 6), (record.GetInt32("secret"), record.GetInt32("SampleNode+secret")));
        SZArrayRecord<SerializationRecord> friends = Assert.IsAssignableFrom<SZArrayRecord<SerializationRecord>>(record.GetArrayRecord("Friends"));
        Assert.Equal(1, friends.Length);
        // Nothing may follow the part that the decoder has read.
        Assert.Equal(stream.Length, stream.Position);
    }

    [Fact]
    public void A_file_of_an_older_version_stays_readable()
    {
        using TestWorld world = new();
        // Latin1 turns each byte into one character and back, so a name can be replaced in the
        // text without harm to the binary parts. The new name must be as long as the old one, or
        // the stored lengths would no longer fit.
        string old = Encoding.Latin1.GetString(NrbfWriter.Encode(new List<SampleVersion1> { new() { Kept = 2 }, new() }, Types));
        string expectedId = new RandomSource(1).NextGuid().ToString();

        byte[] relabelled = Encoding.Latin1.GetBytes(old.Replace(nameof(SampleVersion1), nameof(SampleVersion2), StringComparison.Ordinal));
        List<SampleVersion2> read = (List<SampleVersion2>)NrbfReader.Decode(relabelled, Types);

        // Stored values win over the new class's defaults: 2 was set, 1 was the old default, and
        // neither becomes 10. Likewise Number is 3, read from an int into a double, and not 30.
        Assert.Equal([2, 1], read.Select(record => record.Kept));
        Assert.All(read, record => Assert.Equal(3, record.Number));
        Assert.All(read, record => Assert.Equal(["default"], record.Added));
        // A member that the file lacks gets its default anew for each record; one shared list
        // would let a change to one record show in the other.
        Assert.NotSame(read[0].Added, read[1].Added);
        // Reading draws nothing from the game's own chance.
        Assert.Equal(expectedId, RandomExtension.GenerateId());
    }

    [Fact]
    public void A_few_bytes_don_t_unfold_to_a_league()
    {
        using TestWorld world = new();
        // Each shell takes few bytes but would become a whole player once relabelled, so the
        // reader has to refuse records whose members are missing.
        List<SampleEmptyShell> shells = [.. Enumerable.Range(0, 200_000).Select(_ => new SampleEmptyShell())];
        string stream = Encoding.Latin1.GetString(NrbfWriter.Encode(shells, Types));
        byte[] relabelled = Encoding.Latin1.GetBytes(stream.Replace(nameof(SampleEmptyShell), nameof(BasketballPlayer), StringComparison.Ordinal));

        Assert.Contains("lacks", Assert.Throws<InvalidDataException>(() => NrbfReader.Decode(relabelled)).Message);
    }

    /// <summary>
    /// Both types are called Timer and differ only in their namespace.
    /// </summary>
    [Fact]
    public void Two_records_can_not_share_a_name() =>
        Assert.Throws<InvalidOperationException>(() => new SavedTypes([typeof(System.Threading.Timer), typeof(System.Timers.Timer)]));

    [Fact]
    public void Only_saved_records_are_built()
    {
        using TestWorld world = new();
        // Encoding with Types succeeds, so the refusals below come from the reader's own set of
        // records, for the bare record as well as for a list of it.
        byte[] foreign = NrbfWriter.Encode(new SampleNode(), Types);
        byte[] foreignList = NrbfWriter.Encode(new List<SampleNode>(), Types);

        Assert.Throws<InvalidDataException>(() => NrbfReader.Decode(foreign));
        Assert.Throws<InvalidDataException>(() => NrbfReader.Decode(foreignList));
        Assert.Throws<NotSupportedException>(() => NrbfWriter.Encode(new SampleNode()));
        Assert.Throws<NotSupportedException>(() => NrbfWriter.Encode(new List<Version>()));
    }

    [Fact]
    public void Every_record_of_the_game_can_be_stored()
    {
        // Enums and open generic types are left out, as only the remaining records are asked for a
        // layout.
        IEnumerable<Type> records = SavedTypes.Game.Records.Where(type => !type.IsEnum && !type.ContainsGenericParameters);
        Assert.All(records, type => Assert.NotNull(SavedTypes.Game.LayoutOf(type)));
    }

    [Fact]
    public void Damage_anywhere_is_told_as_damage()
    {
        using TestWorld world = new();
        byte[] stream = NrbfWriter.Encode(new List<object> { new Dictionary<string, int[]> { ["a"] = [1, 2] }, new SampleNode().Called("node"), new SamplePoint() }, Types);
        for (int i = 0; i < stream.Length; i++)
        {
            // A stream cut off at any point, from empty to one byte short, must be refused.
            Assert.Throws<InvalidDataException>(() => NrbfReader.Decode(stream[..i], Types));
            foreach (byte wrong in (byte[])[0, 9, 127, 255])
            {
                byte[] damaged = [.. stream];
                damaged[i] = wrong;
                // A changed byte may still give a readable stream, such as another number, so both
                // outcomes pass here.
                DecodeOrRefuse(damaged);
            }
        }
    }

    private static void DecodeOrRefuse(byte[] stream)
    {
        // Only InvalidDataException is caught; an exception of another type, such as an index out
        // of range, fails the test.
        try
        {
            NrbfReader.Decode(stream, Types);
        }
        catch (InvalidDataException)
        {
        }
    }

    private static T Copy<T>(T value) where T : notnull => (T)NrbfReader.Decode(NrbfWriter.Encode(value, Types), Types);
}
