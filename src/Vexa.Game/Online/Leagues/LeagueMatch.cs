using System.Text.Json;

namespace Vexa.Game.Online;

/// <summary>Plays the games of leagues on the player's computer: his own, and those between clubs that the computer coaches.</summary>
public static class LeagueMatch
{
    /// <summary>Plays one and tells the studio.</summary>
    /// <param name="sessionId">Who plays.</param>
    /// <param name="league">Its house rules hold.</param>
    /// <param name="game">One that is open.</param>
    /// <param name="ownTag">The player's gamer tag.</param>
    /// <param name="ownTeam">Plays at home; as a visitor the player brings the lineup that he has sent last, and the plays of today.</param>
    /// <exception cref="StudioApiException">A team can't be had.</exception>
    public static async Task<(OnlineMatch Match, MpApiResponse? Answer)> Play(string? sessionId, MpCustomLeague league, MpCustomLeagueGamescore game, string? ownTag, BasketballTeam ownTeam)
    {
        BasketballTeam home = game.HomeTeamId == ownTag ? ownTeam : await FindTeam(sessionId, game.HomeTeamId);
        BasketballTeam visitor = await FindTeam(sessionId, game.VisitorTeamId);
        if (game.VisitorTeamId == ownTag)
        {
            GamePlan.CopyPlays(ownTeam, visitor);
        }

        TravelingTeam.Suit(home, ownTeam);
        OnlineMatch match = await OnlineMatch.Play(home, game.VisitorTeamId == ownTag ? TravelingTeam.Of(visitor) : visitor, BasketGameConfig.GetConfigFromModifier(league.Modifiers),
            side: game.HomeTeamId == ownTag ? OnlineMatch.CoachSide.Home : game.VisitorTeamId == ownTag ? OnlineMatch.CoachSide.Visitor : OnlineMatch.CoachSide.Neither);
        return (match, await StudioApi.OnCustomLeagueGamePlayed(sessionId, league.LeagueId, game.VisitorTeamId, match, isAiGame: !game.Involves(ownTag)));
    }

    /// <summary>Whom the player will meet.</summary>
    /// <inheritdoc cref="Play" path="/exception"/>
    public static Task<BasketballTeam> FindOpponent(string? sessionId, MpCustomLeagueGamescore game, string ownTag) =>
        FindTeam(sessionId, game.HomeTeamId == ownTag ? game.VisitorTeamId : game.HomeTeamId);

    /// <summary>Plays what still waits between clubs of the computer. What can't be played waits on; the founder's next day takes care of it.</summary>
    public static async Task PlayWaiting(string? sessionId, MpCustomLeague league, BasketballTeam ownTeam)
    {
        if (await StudioApi.GetCustomLeagueAiGamesToPlay(sessionId, league.LeagueId).OrNothing() is not { Success: true } waiting)
        {
            return;
        }

        foreach (MpCustomLeagueGamescore game in waiting.ListGamescores.Where(game => !game.HasBeenPlayed && league.FindPlayer(game) is null))
        {
            try
            {
                await Play(sessionId, league, game, null, ownTeam);
            }
            catch (StudioApiException exception)
            {
                Logger.LogException(exception);
            }
        }
    }

    /// <summary>A match that was played some time ago; nothing when it can't be shown any more.</summary>
    public static OnlineMatch? Read(MpCustomLeaguesGamescoreDetailsResponse details, BasketballTeam ownTeam)
    {
        if (Read<BasketballGameScore>(details.GameScore?.GameScoreJson) is not { } score || ReadTeam(details.HomeTeamJson) is not { } home || ReadTeam(details.VisitorTeamJson) is not { } visitor)
        {
            return null;
        }

        TravelingTeam.Suit(home, ownTeam);
        TravelingTeam.Suit(visitor, ownTeam);
        return new OnlineMatch(score, home, visitor);
    }

    private static async Task<BasketballTeam> FindTeam(string? sessionId, string tag)
    {
        string json = (await StudioApi.PlayFriendlyGame(sessionId, tag))?.TeamAsJson ?? "";
        return await Task.Run(() => ReadTeam(json)) ?? throw new StudioApiException(StudioApiException.Kind.Unreadable, $"The team of {tag} can't be read.");
    }

    private static BasketballTeam? ReadTeam(string? json)
    {
        if (Read<BasketballTeam>(json) is not { } team || !PossibleFigures.Has(team))
        {
            return null;
        }

        team.Color = team.Color.Contains('#', StringComparison.Ordinal) ? team.Color : "#" + team.Color;
        return team;
    }

    private static T? Read<T>(string? json) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : JsonConverter.FromJson<T>(json);
        }
        catch (Exception exception) when (exception is JsonException or NotSupportedException)
        {
            return null;
        }
    }
}
