using System.Formats.Nrbf;
using System.IO.Compression;

namespace Vexa.Game.Tests.Core;

/// <summary>
/// A career that was stored before the first release, in its second year: with history, inbox, prospects and a match at half-time.
/// Its files are never made anew. What they hold must stay readable whatever becomes of the code.
/// </summary>
public sealed class FirstCareerTests
{
    private const string StoredCareer = "first-career.zip";

    /// <summary>What nobody needs any more. A member that has only got a better name keeps its old one with [SavedName], or every career loses it.</summary>
    private static readonly HashSet<string> Dropped = ["GlobalPlayerProfile.HasEnabledSocialGames"];

    [Fact]
    public async Task The_first_career_still_loads_and_goes_on()
    {
        using TestWorld world = new();
        using (Stream stored = typeof(FirstCareerTests).Assembly.GetManifestResourceStream(StoredCareer)!)
        {
            await ZipFile.ExtractToDirectoryAsync(stored, world.Folder, TestContext.Current.CancellationToken);
        }

        string[] files = Directory.GetFiles(world.Folder, "*.binary", SearchOption.AllDirectories);
        Assert.Equal(Dropped, files.SelectMany(FindLost).ToHashSet());

        DataContainer.Instance.Open(GameType.Basketball);
        DataContainer container = DataContainer.Instance;
        ((DataSaver)container.DataSaver).MendSaveFolder();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        foreach (string file in files)
        {
            SaveContent.Decode(SaveFiles.GetKey(file), await File.ReadAllBytesAsync(file, TestContext.Current.CancellationToken));
        }

        Assert.Equal("Seattle Breakers", Assert.Single(container.GetListGameSaves()!).TeamName);
        Assert.Equal((2, 22, 16), (container.GetPlayer()!.SeasonsCount, season.CurrentDay, season.ListTeams.Count));
        Assert.All(season.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 9, 15));
        Assert.All(season.ListGamedaysIds, id => Assert.NotNull(container.GetGameDay<BasketballGameDay>(id)));
        Assert.Equal(5526, season.ListTeams.SelectMany(team => team.ListPlayers).Sum(player => player.SeasonFieldGoalsMade));
        Assert.Equal("Haldane", Assert.Single(container.GetSeasonHistory<BasketHistory>()).MvpName);
        Assert.NotNull(BasketballDataContainer.Instance.GetSeasonStatsHistory(1));
        Assert.NotEmpty(Career.Inbox.GetListAllMessages());
        Assert.NotEmpty(container.GetDraftClass<BasketballDraftClass>()!.ListPlayers);

        BasketballGame match = TodaysMatch.Open(season)!;
        Assert.Equal((40, 36), (match.HomeTeamScore, match.VisitorTeamScore));
        match.PlayToEnd();
        Assert.Null((await MatchBooking.Book(season, match)).Outcome.Failure);
        await SampleCareer.Play(1);
        Assert.Equal(23, season.CurrentDay);
        Assert.Empty(GameWorld.Current.Single<SaveProblems>().TakeAll());
    }

    /// <summary>The members in a file that today's records don't know.</summary>
    private static IEnumerable<string> FindLost(string file)
    {
        using FileStream content = File.OpenRead(file);
        NrbfDecoder.Decode(content, out IReadOnlyDictionary<SerializationRecordId, SerializationRecord> records);
        return records.Values.OfType<ClassRecord>()
            .Where(stored => !ClassDescription.IsReserved(stored.TypeName.FullName))
            .DistinctBy(stored => stored.TypeName.FullName)
            .SelectMany(stored =>
            {
                Type type = SavedTypes.Game.Find(stored.TypeName.FullName);
                string[] known = [.. SavedTypes.Game.LayoutOf(type)!.Members.Select(member => member.Name)];
                return stored.MemberNames.Except(known.Concat(known.Select(SavedNameAttribute.InOtherCase))).Select(name => $"{type.Name}.{name}");
            });
    }
}
