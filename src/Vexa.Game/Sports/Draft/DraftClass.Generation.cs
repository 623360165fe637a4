/*
 * Builds a year's class either from generated prospects alone or from imported ones topped up with
 * them. Both ways send each player to a randomly drawn university and group the students by
 * university id, then end in OnDraftClassGenerated. There the order counts: university titles come
 * first, because the top titles go only to prospects still without one, and universities are
 * credited once both are given. Friendly universities then reveal their students, and the
 * universities and the class are saved last.
 */
namespace Vexa.Game.Sports;

/// <summary>How a year's class comes into being: its prospects, their universities, titles and first reports.</summary>
public abstract partial class DraftClass
{
    private const int ImportedPlayersLimit = 75;
    private const int OldestProspect = 22;
    private const int TopProspects = 5;
    private const int FriendshipForOneReport = 3;
    private const int FriendshipForAllReports = 5;

    public static void AddPlayerNickname(SportsPlayer player)
    {
        if (RandomExtension.RollD100() <= 5)
        {
            player.Nickname = Career.Feed.GetNicknameForPlayer(player).Item1.Name;
        }
    }

    /// <summary>"Varga" has a "Varga Jr", who has a "Varga III".</summary>
    protected static string NameChild(string parentName) => FamilyNames.NameChild(parentName).TrimEnd('.');

    public static async Task<T> GenerateDraftClass<T>(bool isWomenLeague)
        where T : DraftClass, new()
    {
        T draftClass = new();
        // The class already holds these prospects after the call, so nothing has to be handed back
        // to it here.
        List<SportsPlayer> players = draftClass.GeneratePlayers();
        Dictionary<int, List<SportsPlayer>> playersByUniversity = [];
        foreach (SportsPlayer player in players)
        {
            MakeStudentAge(player);
            SendToUniversity(player, playersByUniversity, isWomenLeague);
        }

        await OnDraftClassGenerated(draftClass, playersByUniversity, players);
        return draftClass;
    }

    /// <summary>The imported players come first; fresh ones fill the class when they are too few.</summary>
    public static async Task<T> GenerateDraftClassFromList<T>(IEnumerable<SportsPlayer> listImportedPlayers, bool isWomenLeague)
        where T : DraftClass, new()
    {
        T draftClass = new();
        // Only the first 75 are taken, in the order given.
        List<SportsPlayer> players = [.. listImportedPlayers.Take(ImportedPlayersLimit)];
        List<SportsPlayer> freshPlayers = draftClass.GeneratePlayers();
        // Graduates come after the fresh ones. They have left their high school, so there is no other class for them.
        List<SportsPlayer> graduates = [.. freshPlayers.Skip(draftClass.GetPlayersCount())];
        // Graduates leave this list so that they can't also be picked as fillers. A fresh prospect
        // who shares a name with an imported one goes too; graduates aren't checked for that.
        freshPlayers.RemoveAll(fresh => graduates.Contains(fresh) || players.Exists(player => player.Name == fresh.Name));
        // Graduates are no longer in the list and imported players never were, so both keep their
        // ages.
        freshPlayers.ForEach(MakeStudentAge);
        // With a class size of 60 and 40 imported players, up to 20 fresh ones are added; with 70
        // imported the difference is -10, which counts as 0. Graduates join in either case, on top
        // of the class size.
        players.AddRange([.. freshPlayers.Take(Math.Max(0, draftClass.GetPlayersCount() - players.Count)), .. graduates]);
        // GeneratePlayers has filled the class with its own prospects, so the merged list must
        // replace them before titles and reports refer to it.
        draftClass.TakePlayers(players);
        Dictionary<int, List<SportsPlayer>> playersByUniversity = [];
        foreach (SportsPlayer player in players)
        {
            player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
            SendToUniversity(player, playersByUniversity, isWomenLeague);
        }

        await OnDraftClassGenerated(draftClass, playersByUniversity, players);
        return draftClass;
    }

    public static async Task OnDraftClassGenerated<T>(
        T draftClass, Dictionary<int, List<SportsPlayer>> mapUniversityIdAndPlayers, List<SportsPlayer> listPlayers)
        where T : DraftClass
    {
        draftClass.GiveUniversityTitles(mapUniversityIdAndPlayers, listPlayers);
        draftClass.GiveTopTitles(listPlayers);
        // The map holds one title for each player, so a university is credited once for each
        // titled student.
        foreach (SportsPlayer player in listPlayers.Where(player => draftClass.MapPlayerIdAndTitles.ContainsKey(player.Id)))
        {
            UniversityEngine.GetInstance().GetUniversityById(player.UniversityId)?.OnPlayerAwarded();
        }

        // Must precede the saving of the class, since it adds revealed players, favourites and
        // reports to it.
        SendUniversityReportFromDraftClass(mapUniversityIdAndPlayers, draftClass);
        UniversityEngine.GetInstance().SaveListUniversitiesSync();
        await DataContainer.Instance.SaveDraftClassAsync(draftClass);
    }

    /// <summary>Friendly universities tell the coach about their prospects: the best one, or all of them.</summary>
    public static void SendUniversityReportFromDraftClass(Dictionary<int, List<SportsPlayer>> mapUniversityIdAndPlayers, DraftClass draftClass)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        foreach (UniversityData university in universities.GetListUniversities())
        {
            // Passes over a university whose friendship is below 3 or that has no student in this
            // class.
            if (university.Friendship < FriendshipForOneReport
                || !mapUniversityIdAndPlayers.TryGetValue(university.Id, out List<SportsPlayer>? players)
                || players.MaxBy(player => player.GetPlayerRating()) is not { } best)
            {
                continue;
            }

            // Also makes him a favourite. At a friendship of 3 or 4 it ends here; from 5 on the
            // other students follow, and a message about the best one.
            draftClass.ForceRevealPlayer(null, best);
            if (university.Friendship < FriendshipForAllReports)
            {
                continue;
            }

            // The best one comes up again, but somebody already revealed and a favourite is left
            // as he is.
            foreach (SportsPlayer player in players)
            {
                draftClass.ForceRevealPlayer(null, player);
            }

            if (universities.UniversityMetadatas.GetMetadataById(university.Id) is { } metadata)
            {
                Career.Inbox.SendUniversityBestPlayerMessage(university, metadata, best);
            }
        }
    }

    private static void MakeStudentAge(SportsPlayer player)
    {
        // A prospect of 22 keeps his age; one of 23 gets a new one from the 18 to 21 range.
        if (player.Age > OldestProspect)
        {
            player.Age = RandomExtension.NextInt(18, 21);
        }
    }

    private static void SendToUniversity(SportsPlayer player, Dictionary<int, List<SportsPlayer>> playersByUniversity, bool isWomenLeague)
    {
        UniversityData? university = UniversityEngine.GetInstance().GetListUniversities().Sample();
        if (university is not null)
        {
            player.UniversityId = university.Id;
        }

        AddPlayerNickname(player);
        if (university is not null)
        {
            player.StudyAt(university);
        }

        // Without any university to draw, the player keeps the id he came with and is grouped
        // under that.
        if (!playersByUniversity.TryGetValue(player.UniversityId, out List<SportsPlayer>? students))
        {
            playersByUniversity[player.UniversityId] = students = [];
        }

        students.Add(player);
        player.Gender = isWomenLeague ? SportsPlayer.GenderFemale : SportsPlayer.GenderMale;
    }

    private void GiveUniversityTitles(Dictionary<int, List<SportsPlayer>> playersByUniversity, List<SportsPlayer> allPlayers)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        foreach (UniversityData university in universities.GetListUniversities())
        {
            if (!playersByUniversity.TryGetValue(university.Id, out List<SportsPlayer>? students))
            {
                continue;
            }

            university.OnListPlayersGenerated(allPlayers);
            // 0 is a real title code, so -1 stands for a university without metadata.
            int title = universities.UniversityMetadatas.GetMetadataById(university.Id)?.PlayerTitleId ?? -1;
            // The dice are rolled only when there are both a title and a best student to receive
            // it.
            if (title >= 0 && students.MaxBy(player => player.GetPlayerRating()) is { } best && RandomExtension.RollD100() <= 9)
            {
                MapPlayerIdAndTitles[best.Id] = title;
            }
        }
    }

    /// <summary>One to three all-stars and one more distinction among the five best prospects without a title.</summary>
    private void GiveTopTitles(List<SportsPlayer> allPlayers)
    {
        // Fixed before any of these titles is given, so the draws below all use the same five.
        List<SportsPlayer> top =
        [
            .. allPlayers.Where(player => !MapPlayerIdAndTitles.ContainsKey(player.Id))
                .OrderByDescending(player => player.GetPlayerRating())
                .Take(TopProspects),
        ];
        // The same prospect can be drawn again, and TryAdd then changes nothing: drawing A, B, A
        // makes two all-stars.
        for (int i = 0; i < 3; i++)
        {
            if (top.Sample() is { } allStar)
            {
                MapPlayerIdAndTitles.TryAdd(allStar.Id, TitleAllStar);
            }
        }

        // Five candidates leave at least two without a title here. A lone candidate has already
        // become an all-star, so this distinction isn't given.
        if (top.FindAll(player => !MapPlayerIdAndTitles.ContainsKey(player.Id)).Sample() is { } distinguished)
        {
            MapPlayerIdAndTitles[distinguished.Id] = TitleCoachesChoice;
        }
    }
}
