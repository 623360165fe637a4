using System.Text.Json.Nodes;

namespace Vexa.Game.Tests.Data;

/// <summary>What must hold in one file of assets/Data.</summary>
internal abstract class DataFile
{
    /// <summary>A file that is read as T. Every key in it must be a member of T.</summary>
    public static DataFile<T> Of<T>() where T : class => new();

    /// <param name="path">The file as resources are named: "Data/teams".</param>
    public abstract void Check(string path);
}

/// <summary>Each rule is one call in the table of <see cref="DataCheckTests"/>.</summary>
internal sealed class DataFile<T> : DataFile where T : class
{
    private readonly List<Action<T>> rules = [];

    /// <summary>No two of these are equal.</summary>
    public DataFile<T> Unique<TId>(Func<T, IEnumerable<TId>> getIds) where TId : notnull => Add(data =>
        Assert.Empty(getIds(data).CountBy(id => id).Where(id => id.Value > 1).Select(id => id.Key)));

    /// <summary>Each value of the enum stands in the file, once.</summary>
    public DataFile<T> OneOfEach<TEnum>(Func<T, IEnumerable<TEnum>> getValues) where TEnum : struct, Enum => Add(data =>
        Assert.Equal(Enum.GetValues<TEnum>(), getValues(data).Order()));

    /// <summary>Whatever is referred to exists.</summary>
    public DataFile<T> Refers<TId>(Func<T, IEnumerable<TId>> getReferences, Func<T, IEnumerable<TId>> getKnown) => Add(data =>
        Assert.Empty(getReferences(data).Except(getKnown(data))));

    /// <summary>None of these lists is empty, and each of their templates can be shown once the place has filled it in.</summary>
    public DataFile<T> Texts(TextPlace place, params Func<T, IEnumerable<string>>[] getLists) => Add(data =>
        Assert.Empty(getLists.SelectMany(getList => TextLint.FindProblems([.. getList(data)], place))));

    /// <summary>Nothing of this is found.</summary>
    public DataFile<T> None(Func<T, IEnumerable<string>> findProblems) => Add(data => Assert.Empty(findProblems(data)));

    public override void Check(string path)
    {
        T data = JsonConverter.FromResFile<T>(path);
        Assert.Empty(FindUnknownKeys(Parse(JsonConverter.LoadResourceTextfile(path)), Parse(JsonConverter.ToJson(data)), ""));
        Assert.All(rules, rule => rule(data));
    }

    /// <summary>A misspelled key would be passed over in silence, so the file is compared with what was read from it.</summary>
    private static IEnumerable<string> FindUnknownKeys(JsonNode? written, JsonNode? read, string path) => (written, read) switch
    {
        (JsonObject source, JsonObject target) => source.SelectMany(member =>
            new[] { member.Key, SavedNameAttribute.InOtherCase(member.Key) }.FirstOrDefault(target.ContainsKey) is { } key
                ? FindUnknownKeys(member.Value, target[key], $"{path}/{member.Key}")
                : [$"{path}/{member.Key}"]),
        (JsonArray source, JsonArray target) => source.Zip(target).SelectMany((pair, index) => FindUnknownKeys(pair.First, pair.Second, $"{path}/{index}")),
        _ => [],
    };

    private static JsonNode? Parse(string json) =>
        JsonNode.Parse(json, null, new() { AllowTrailingCommas = true, CommentHandling = System.Text.Json.JsonCommentHandling.Skip });

    private DataFile<T> Add(Action<T> rule)
    {
        rules.Add(rule);
        return this;
    }
}
