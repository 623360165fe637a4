/*
 * Answers requests under customLeague/ by building a LeagueOffice for the asking account and
 * turning its leagues into response objects. Listing, founding and joining come first because they
 * need no league of his; the other paths name one by leagueId, and the office brings it up to date
 * before it is looked at. Founder actions then pass Run, which checks founder and status before
 * the office changes anything. Results of games played by the client go through Book, which checks
 * them, enters the totals in the LeagueGame and saves the box score apart as a LeagueScore, from
 * which FindScore reads it back. What can't be done ends in a StudioRefusal with a reason key.
 */
using System.Text.Json;

namespace Vexa.Game.Studio;

/// <summary>Keeps the leagues that coaches found for themselves. Its founder runs a league; one of others goes on with the calendar.</summary>
internal sealed class LeagueDesk : StudioDesk
{
    private const int ShortestName = 3;
    private const int LongestName = 30;
    /// <summary>
    /// Counted in characters of the JSON text and checked before parsing, so a longer text is
    /// refused without being read.
    /// </summary>
    private const int MostLetters = 8_000_000;

    /// <summary>
    /// One instance shared by the answers that only report success: a value set on it would show up
    /// in later answers, too.
    /// </summary>
    private static readonly MpApiResponse Done = new() { Success = true };

    public override IReadOnlyList<string> Paths => ["customLeague/"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        LeagueOffice office = new(account, request.Visitor);
        switch (request.Path)
        {
            case "customLeague/me":
                return new MpCustomLeaguesApiResponse { Success = true, ListLeagues = [.. office.Open().Select(league => RecordCopy.Of(league.League))] };
            case "customLeague/create":
                Found(request, office);
                return Done;
            case "customLeague/join":
                Join(request, office, account);
                return Done;
        }

        // Opening refreshes the league before its status is compared. A draft whose last guest has
        // just arrived is already ReadyToStart here, so fillAi is refused as full. An id that
        // isn't his is refused before the path is looked at.
        StreetLeague opened = office.Open(request["leagueId"]);
        switch (request.Path)
        {
            case "customLeague/details":
                return Describe(opened, office);
            case "customLeague/fillAi":
                Run(request, opened, CustomLeagueStatus.Draft, "studio_refused_league_full");
                office.Fill(opened);
                return Done;
            case "customLeague/start":
                Run(request, opened, CustomLeagueStatus.ReadyToStart, "studio_refused_league_places");
                office.Start(opened);
                return Done;
            case "customLeague/games/simulate":
                Run(request, opened, CustomLeagueStatus.InProgress, "studio_refused_league_over");
                // While no day is open this only opens day 0. Later it plays what is left of the
                // day, his own game included, then opens the next day or finishes the league.
                office.EndDay(opened, StudioClock.Now);
                return Done;
            case "customLeague/games/ai":
                // Open games of today in which FindPlayer finds no player. Book takes the same
                // ones when aiTeamId is sent.
                return new MpCustomLeagueGamescoresResponse { Success = true, ListGamescores = [.. opened.Today.Where(game => !game.HasBeenPlayed && opened.League.FindPlayer(game.ToAnswer()) is null).Select(game => game.ToAnswer())] };
            case "customLeague/games/played":
                Book(request, account, opened);
                return Done;
            case "customLeague/gamescore":
                return FindScore(request, opened, office);
            default:
                throw Unknown();
        }
    }

    private static void Found(StudioRequest request, LeagueOffice office)
    {
        string name = Strings.CleanInput(request["leagueName"]);
        (int size, int days, int rule) = (request.GetInt("participantsCount"), request.GetInt("seasonLength"), request.GetInt("modifier"));
        // Lengths 3 and 30 are still allowed. A rule of -1 means none, and the office then stores
        // an empty list of modifiers; -2 is refused, as is RulesCount itself, since rules count
        // from 0.
        if (name.Length is < ShortestName or > LongestName || !MpCustomLeague.Sizes.Contains(size) || !MpCustomLeague.Sizes.Contains(days) || rule is < -1 or >= OpenLeague.RulesCount)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        office.Found(name, size, days, request.IsSet("shouldForceSave"), rule);
    }

    private static void Join(StudioRequest request, LeagueOffice office, StudioAccount account)
    {
        string code = request["leagueId"];
        // Leagues are found by their id, so a second one with the same code would be hidden behind
        // the first. Finished leagues count as well, as long as they are in the record.
        if (account.Leagues.Leagues.Exists(known => known.League.LeagueId == code))
        {
            throw new StudioRefusal("studio_refused_league_member");
        }

        office.Join(OpenLeague.List(Coaches.Of(request.Visitor.Rivals)).FirstOrDefault(open => open.Code == code) ?? throw new StudioRefusal("studio_refused_league_unknown"));
    }

    /// <summary>What only the founder may do, and only at its time.</summary>
    private static void Run(StudioRequest request, StreetLeague league, CustomLeagueStatus status, string reason)
    {
        if (!league.League.IsAdmin(request.Visitor.Account))
        {
            throw new StudioRefusal("studio_refused_league_founder");
        }

        // Without this a second start would replace the games with a new schedule and lose the
        // results booked so far.
        if (league.League.Status != status)
        {
            throw new StudioRefusal(reason);
        }
    }

    private static MpCustomLeagueDetailsApiResponse Describe(StreetLeague league, LeagueOffice office) => new()
    {
        Success = true,
        League = RecordCopy.Of(league.League),
        ListGamescores = [.. league.Today.Select(game => game.ToAnswer())],
        ListTeamStats = [.. league.GetStats().Select(office.Describe)],
        ListPastGamescores = [.. league.Games.Where(game => game.HasBeenPlayed).Except(league.Today).OrderByDescending(game => game.Day).Select(game => game.ToAnswer())],
    };

    /// <summary>Takes the player's own game, or one between two clubs of the computer that his has played.</summary>
    private static void Book(StudioRequest request, StudioAccount account, StreetLeague league)
    {
        StudioUser user = request.Visitor.Account!;
        // With aiTeamId the game is found by its visitor, otherwise by the player himself. A
        // computer's game that is already booked no longer matches, so reporting it twice is
        // refused.
        LeagueGame game = league.Today.FirstOrDefault(open => request["aiTeamId"] is { Length: > 0 } visitor
            ? !open.HasBeenPlayed && open.Visitor == visitor && league.League.FindPlayer(open.ToAnswer()) is null
            : league.League.IsToBePlayedBy(user, open.ToAnswer())) ?? throw new StudioRefusal("studio_refused_not_begun");
        BasketballGameScore score = Read<BasketballGameScore>(request["gamescore"]);
        // The totals sent beside the box score must agree with it, there is no draw, and the
        // players' points must add up. With d=81 and v=78 the final scores must be 81 and 78, and
        // so must the sums of the lines. It comes before Book because that changes the game at
        // once.
        if (score.FinalHomeTeamScore != request.GetInt("d") || score.FinalVisitorTeamScore != request.GetInt("v") || score.FinalHomeTeamScore == score.FinalVisitorTeamScore
            || !IsPossible(score.HomeTeamStats, score.FinalHomeTeamScore) || !IsPossible(score.VisitorTeamStats, score.FinalVisitorTeamScore))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        // Only his own team is kept with the score: at home the one sent along, as visitor his
        // stored lineup. It stays null for a game between two other clubs, and then the check
        // below is skipped.
        string? team = game.Home == user.GamerTag ? request["homeTeam"] : game.Visitor == user.GamerTag ? LineupDesk.FindTeam(account) : null;
        if (team is not null && !PossibleFigures.Has(Read<BasketballTeam>(team)))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        game.Book(score);
        account.GamesPlayed += game.Home == user.GamerTag || game.Visitor == user.GamerTag ? 1 : 0;
        new LeagueScore(request["gamescore"], team).Save(league, game);
    }

    /// <summary>Its players have made all of a team's points, also where some baskets count more.</summary>
    private static bool IsPossible(Dictionary<string, BasketGameStats> lines, int score) => score > 0 && lines.Values.Sum(line => line.PointsMade) == score;

    private static T Read<T>(string json) where T : class
    {
        try
        {
            // Empty text, text that is too long and a JSON null end in the same refusal as broken
            // JSON.
            return json.Length is > 0 and <= MostLetters && JsonConverter.FromJson<T>(json) is { } read ? read : throw new StudioRefusal("studio_refused_unreadable");
        }
        catch (Exception exception) when (exception is JsonException or NotSupportedException)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }
    }

    /// <summary>Without teams if the box score is gone.</summary>
    private static MpCustomLeaguesGamescoreDetailsResponse FindScore(StudioRequest request, StreetLeague league, LeagueOffice office)
    {
        int day = request.GetInt("dayId");
        LeagueGame game = league.Games.Find(played => played.Day == day && played.Home == request["homeTeamId"] && played.HasBeenPlayed) ?? throw new StudioRefusal("studio_refused_not_begun");
        MpCustomLeagueGamescore answer = game.ToAnswer();
        if (LeagueScore.Find(league, game) is not { } score)
        {
            return new MpCustomLeaguesGamescoreDetailsResponse { Success = true, GameScore = answer };
        }

        answer.GameScoreJson = score.Score;
        string ownTag = request.Visitor.Account!.GamerTag ?? "";
        return new MpCustomLeaguesGamescoreDetailsResponse { Success = true, GameScore = answer, HomeTeamJson = Write(game.Home), VisitorTeamJson = Write(game.Visitor) };

        // His team is shown as saved with the score, because his lineup may have changed since.
        // Others are built again for the week of the game, and so is his from the present lineup
        // if none was saved.
        string Write(string tag) => tag == ownTag && score.OwnTeam is { } own ? own : JsonConverter.ToJson(office.CreateTeam(tag, game.Week));
    }
}
