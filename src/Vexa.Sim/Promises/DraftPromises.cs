/*
 * Checks scouting files and mock drafts against the draft that follows, over several leagues and
 * four years in each. A ScoutingCoach hooked into the career fills Files on the day before the
 * draft. When PlayYear returns, Ask sets them against the picks and the articles of that year.
 * Files holds the latest reading only, so a year has to be evaluated before the next one is
 * played. The share that blind guessing would reach goes along with each note.
 */
using System.Text.RegularExpressions;

namespace Vexa.Sim.Promises;

/// <summary>What scouts and journalists say of a prospect before the draft, and when he is picked.</summary>
internal static partial class DraftPromises
{
    private const int Leagues = 4;

    /// <summary>Nobody writes about the first draft: its order is open to the end.</summary>
    private const int Years = 4;

    private const int PicksOfARound = 30;

    private static readonly string[] Projections = ["First round", "Second round", "Undrafted"];

    public static Task Ask(PromiseBook book) => SideBySide.Live(Leagues, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null);
        ScoutingCoach coach = new();
        career.Coach = coach;
        for (int year = 1; year <= Years; year++)
        {
            // Texts covers the whole career. Counting before the year lets Skip(known) leave out
            // the articles of earlier years.
            int known = career.Texts.Count;
            SeasonReport season = await career.PlayYear();
            // The index is the place in the draft, from 0. A pick without a player keeps its
            // entry, so that those after it don't move up.
            List<string> picks = season.Draft.ConvertAll(pick => pick.Player ?? "");
            foreach (ProspectFile file in coach.Files.Where(file => file.HasScout))
            {
                int round = GetRound(picks, file.Player);
                // The projection's number is both the index into Projections and the round that
                // GetRound returns, so their orders must agree. If 30 of 60 prospects go in the
                // first round, guessing it is right with 0.5.
                book.Note($"Expected: {Projections[(int)file.Projection]}", round == (int)file.Projection, (double)coach.Files.Count(other => GetRound(picks, other.Player) == (int)file.Projection) / coach.Files.Count);
            }

            // Average throws on an empty sequence, so this needs filled Files and at least one
            // favorite.
            book.Compare("Let the scouts choose favorites (rating)", coach.Files.Where(file => file.IsFavorite).Average(GetRating), coach.Files.Average(GetRating));
            foreach ((string name, int place) in career.Texts.Skip(known).Where(text => text.When.Day == BasketGameConsts.DraftDayProjections && text.Kind == "article").SelectMany(ListNames))
            {
                // Takes as many picks as the article names. With ten names and sixty prospects the
                // chance to compare with is 10 / 60.
                HashSet<string> first = [.. picks.Take(place)];
                book.Note("Mock draft: among the first ten", coach.Files.Exists(file => file.Player.Name == name && first.Contains(file.Player.Id)), (double)place / coach.Files.Count);
            }
        }
    });

    private static double GetRating(ProspectFile file) => BasketballDraftClass.GetDraftRating(file.Player);

    /// <summary>
    /// Rounds count from 0: index 29 gives 0, index 45 gives 1. Someone who isn't among the picks
    /// counts as undrafted.
    /// </summary>
    private static int GetRound(List<string> picks, BasketballPlayer prospect) =>
        picks.IndexOf(prospect.Id) is var pick and >= 0 ? pick / PicksOfARound : (int)ProspectFile.DraftProjection.Undrafted;

    /// <summary>Those whom the journalists' list names, with its length.</summary>
    private static IEnumerable<(string Name, int Places)> ListNames(TextReport article)
    {
        MatchCollection lines = ListedName().Matches(article.Text);
        return lines.Select(line => (line.Groups[1].Value, lines.Count));
    }

    /// <summary>
    /// Captures the name lazily up to an optional bracket and " to ": "3. Robin Varga (SF) to
    /// Boston" gives "Robin Varga".
    /// </summary>
    [GeneratedRegex(@"\d+\. (.+?)(?: \([^)]+\))? to ")]
    private static partial Regex ListedName();

    /// <summary>Has three scouts, lets them look at everybody, and reads what they have found out on the last day before the draft.</summary>
    private sealed class ScoutingCoach : ISimulatedCoach
    {
        public List<ProspectFile> Files { get; private set; } = [];

        public async Task BeginDay(BasketballSeason season)
        {
            if (season.IsPreseason || season.CurrentDay != season.DraftDay - 1 || season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is not { } team)
            {
                return;
            }

            ScoutOffice office = new(team);
            // Only jobs without a holder are filled, each with the first candidate, so there must
            // be one to take.
            foreach (DraftScouts.ScoutType job in Enum.GetValues<DraftScouts.ScoutType>().Where(job => office.GetHolder(job) is null))
            {
                office.Staff.SetScoutAtJob(office.ListCandidates()[0], job);
            }

            BasketballDraftRoom room = await BasketballDraftRoom.Open(season);
            room.AutoScout();
            List<BasketballPlayer> prospects = room.ListProspects();
            // Copied after AutoScout has chosen and before everybody is revealed, then put into
            // each file below, so IsFavorite tells what the scouts picked.
            HashSet<string> favorites = [.. room.DraftClass.ListFavoritePlayers];
            prospects.ForEach(prospect => room.DraftClass.ForceRevealPlayer(team, prospect));
            Files = prospects.ConvertAll(prospect => room.GetFile(prospect) with { IsFavorite = favorites.Contains(prospect.Id) });
        }
    }
}
