/*
 * Fills one magazine template with people and clubs from the current season. Tell maps the article
 * type to a search for a subject; the search's result goes to a TellOf method, which replaces
 * tokens in the shared text field and returns it, or null when a subject it needs is missing.
 * Types without a case of their own return the template unchanged. A null can come after some
 * tokens were already replaced, so an instance serves for one call of Tell.
 */
using System.Globalization;
using static Vexa.Game.Narrative.MagazineSample;

namespace Vexa.Game.Narrative;

/// <summary>A story of the magazine that looks for somebody to be about. It is never told when the season has nobody who fits.</summary>
internal sealed class MagazineStory(BasketballSeason season, string template)
{
    private const string PlayerToken = "PLAYER";
    private const string TeamToken = "TEAM";
    /// <summary>
    /// Begins with TEAM, so it has to be replaced first; otherwise the shorter token would match
    /// inside it.
    /// </summary>
    private const string OtherTeamToken = "TEAM2";
    private const string CoachToken = "COACH";
    private const string RandomNameToken = "RNAME";
    private const int PlayersInRace = 5;
    private const int CupFavourites = 5;
    private const int TeamsToWatch = 10;
    /// <summary>
    /// The comparison is strict: a rookie is eligible from his 21st game.
    /// </summary>
    private const int GamesOfRookie = 20;

    /// <summary>
    /// Each replacement is written back here, so the steps of a story build on each other and their
    /// order matters.
    /// </summary>
    private string text = template;

    private BasketballTeam? CoachTeam => season.GetTeamById(DataContainer.Instance.GetPlayerTeamId());

    /// <summary>The story with its names, still to be expanded.</summary>
    public string? Tell(ArticleType type) => type switch
    {
        ArticleType.RecentGameScore => TellOfPlayer(FindHottestStar()),
        ArticleType.MvpRace => TellOfPlayer(FindMvpCandidate()),
        ArticleType.Draft => TellOfProspect(),
        ArticleType.MinorTeam => TellOfMinorTeam(),
        ArticleType.AllStar => TellOfChronicledPlayer(ChronicleType.AllStar),
        ArticleType.Training => TellOfChronicledPlayer(ChronicleType.Training),
        ArticleType.Trade => TellOfTwoTeams(ChronicleType.Trade),
        ArticleType.BigWin => TellOfTwoTeams(ChronicleType.BigWin),
        ArticleType.MvpInterview => TellOfPlayer(season.GetPlayerById(season.MvpPlayerId)),
        ArticleType.FrontOfficeInterview => TellOfAssistant(),
        ArticleType.CupPrediction => TellOfTeam(DrawFromFavourites(CupFavourites)),
        ArticleType.TeamToWatch => TellOfTeam(DrawFromFavourites(TeamsToWatch)),
        ArticleType.StadiumChef => TellOfChef(),
        ArticleType.RookieOfYearPrediction => TellOfPlayer(DrawFromBest(
            player => BasketballAwarder.CountsAsRookie(player) && player.SeasonGames > GamesOfRookie,
            player => player.GetMvpEfficiency())),
        _ => text,
    };

    /// <summary>
    /// The highest number of games played by anybody is handed to the candidate search, and one
    /// candidate is drawn, so the story isn't always about the leader.
    /// </summary>
    private BasketballPlayer? FindMvpCandidate()
    {
        int games = BasketballStatsEngine.GetMostGames(season.GetAllListPlayers());
        return BasketballAwarder.ListMvpCandidates(season, games, PlayersInRace).Sample();
    }

    /// <summary>
    /// Only players at the all-star level with a last score above 0 count. MaxBy gives null when
    /// there are none, and then no story is told.
    /// </summary>
    private BasketballPlayer? FindHottestStar() => season.GetAllListPlayers()
        .FindAll(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar && player.LastGameScore > 0)
        .MaxBy(player => player.LastGameScore);

    /// <summary>
    /// Sorts the eligible players from the highest score down and draws one of the first five, or
    /// of however many there are.
    /// </summary>
    private BasketballPlayer? DrawFromBest(Predicate<BasketballPlayer> isEligible, Func<BasketballPlayer, double> score) =>
        season.GetAllListPlayers().FindAll(isEligible).OrderByDescending(score).Take(PlayersInRace).ToList().Sample();

    /// <summary>
    /// The lowest ranking numbers come first: a count of 5 draws among the five lowest, 10 among
    /// twice as many.
    /// </summary>
    private BasketballTeam? DrawFromFavourites(int count) => season.ListTeams.OrderBy(team => team.PreviousPowerRanking).Take(count).ToList().Sample();

    /// <summary>Who has left the league's clubs since is no story.</summary>
    private string? TellOfPlayer(BasketballPlayer? player) =>
        player is not null && season.GetPlayerTeamById(player.Id) is { } team ? Tell(player, team) : null;

    /// <summary>
    /// Takes the club from the chronicle, not the player's present one, as the event happened
    /// there. If that club isn't found, the story is still told and TEAM stays in the text.
    /// </summary>
    private string? TellOfChronicledPlayer(ChronicleType type) =>
        ChroniclerEngine.GetInstance().GetRandomChronicleByType(type) is { } chronicle && season.GetPlayerById(chronicle.PlayerId) is { } player
            ? Tell(player, season.GetTeamById(chronicle.TeamId))
            : null;

    /// <summary>
    /// A prospect has no club yet, so his university is filled in instead and Tell gets a null
    /// team.
    /// </summary>
    private string? TellOfProspect()
    {
        if (DataContainer.Instance.GetDraftClass<BasketballDraftClass>()?.ListPlayers.Sample() is not { } prospect)
        {
            return null;
        }

        UniversityEngine universities = UniversityEngine.GetInstance();
        UniversityMetadata? university = universities.UniversityMetadatas.GetMetadataById(prospect.UniversityId);
        Put(BaseProceduralTextEngine.UniversityToken, university is null ? null : universities.GetUniversityName(university, null));
        return Tell(prospect, null);
    }

    private string? TellOfMinorTeam()
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return null;
        }

        Put(CoachToken, minorTeam.GetCurrentCoach().Name);
        text = text.PutTeam(TeamToken, minorTeam);
        Put("RECORD", string.Create(CultureInfo.InvariantCulture, $"{minorTeam.Wins}-{minorTeam.Losses}"));
        // A minor team without players still gives a story: PLAYER is turned into RNAME instead of
        // a name.
        if (minorTeam.ListPlayers.Sample() is { } player)
        {
            return Put(PlayerToken, player.Name);
        }

        return text = text.Replace(PlayerToken, RandomNameToken, StringComparison.Ordinal);
    }

    /// <summary>
    /// Serves trades and big wins alike. Either club may be gone by now: a missing second one is
    /// logged here, a missing first one just gives null through TellOfTeam.
    /// </summary>
    private string? TellOfTwoTeams(ChronicleType type)
    {
        if (ChroniclerEngine.GetInstance().GetRandomChronicleByType(type) is not { } chronicle)
        {
            return null;
        }

        if (season.GetTeamById(chronicle.Team2Id) is not { } second)
        {
            Logger.LogWarning($"{type} chronicle of {chronicle.TeamId} with a second team that has left the league: {chronicle.Team2Id}");
            return null;
        }

        // TEAM2 is filled before TellOfTeam replaces TEAM.
        text = text.PutTeam(OtherTeamToken, second);
        Put("SCORE", chronicle.BigWinScore);
        return TellOfTeam(season.GetTeamById(chronicle.TeamId));
    }

    private string? TellOfAssistant()
    {
        if (FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach is not { } assistant || CoachTeam is not { } coachTeam)
        {
            return null;
        }

        Put("ASSISTANT", assistant.Name);
        // The gender words follow the assistant, not the coach who is named in the same text.
        text = Career.Texts.ReplaceGenderTexts(text.PutCoach(CoachToken, coachTeam), assistant);
        return TellOfTeam(coachTeam);
    }

    /// <summary>
    /// Needs a chef in the stadium of the coach's own club; without a stadium or a chef there is no
    /// story.
    /// </summary>
    private string? TellOfChef()
    {
        Stadium? stadium = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(CoachTeam?.Id);
        if (stadium?.Chef is not { } chef)
        {
            return null;
        }

        Put("CHEF", chef.Name);
        Put("PARK", stadium.Name);
        text = Career.Texts.ReplaceGenderTexts(text, chef);
        return TellOfTeam(CoachTeam);
    }

    /// <summary>
    /// The assignment is also the result, so the stored text and the returned one are the same.
    /// </summary>
    private string? TellOfTeam(BasketballTeam? team) => team is null ? null : text = text.PutTeam(TeamToken, team);

    private string Tell(BasketballPlayer player, BasketballTeam? team)
    {
        // The link goes in through PutName directly, because Put would escape its tags. Gender
        // words are settled here too, while the player is at hand.
        text = Career.Texts.ReplaceGenderTexts(text.PutName(PlayerToken, Career.Texts.MakePlayerLink(player, true)), player);
        return team is null ? text : text = text.PutTeam(TeamToken, team);
    }

    /// <summary>
    /// Escapes tags so that characters in a name aren't read as markup; use it for plain names, not
    /// for links.
    /// </summary>
    private string Put(string token, string? name) => text = text.PutName(token, name?.EscapeTags());
}
