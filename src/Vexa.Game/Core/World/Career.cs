namespace Vexa.Game.Core;

/// <summary>
/// What exists once in the career that is played now. Whoever has something to say asks for it here, where he says it:
/// <c>Career.Inbox.SendGenericMessage(…)</c>.
/// </summary>
public static class Career
{
    /// <summary>Nothing while no career is founded.</summary>
    public static Season? Season => DataContainer.Instance.GetSeason();

    /// <summary>Who plays the career. Asked for before one is founded, it fails; so does <see cref="Team"/>.</summary>
    public static PlayerProfile Coach => DataContainer.Instance.GetPlayer() ?? throw new InvalidOperationException("The career has no coach.");

    /// <summary>The coach's club.</summary>
    public static SportsTeam Team =>
        Season?.GetTeamById<SportsTeam>(Coach.TeamId) ?? throw new InvalidOperationException("The coach's team is not in the league.");

    public static Sport Sport => DataContainer.Instance.Sport;

    public static CareerMode Mode => Season?.Mode ?? CareerMode.Of(GameMode.REGULAR);

    public static IPostmanEngine Inbox => DataContainer.Instance.GetPostmanEngine();

    public static IPersonaEngine Feed => DataContainer.Instance.GetPersonaEngine();

    /// <summary>The feed, with the posts that only a basketball league has.</summary>
    public static BasketballPersonaEngine BasketballFeed => (BasketballPersonaEngine)Feed;

    public static IArticlesEngine Articles => DataContainer.Instance.GetArticlesEngine();

    /// <summary>The same with the articles that only a basketball league has.</summary>
    public static BasketballArticlesEngine BasketballArticles => (BasketballArticlesEngine)Articles;

    public static IStorylineEngine Storyline => DataContainer.Instance.GetStorylineEngine();

    public static IAnalyticsSender Analytics => DataContainer.Instance.AnalyticsSender;

    /// <summary>Turns the templates of all that is written in the league into texts.</summary>
    public static BaseProceduralTextEngine Texts => DataContainer.Instance.ProceduralTextEngine;

    /// <summary>The words by key for what is written in the league, which is English whatever language the window speaks.</summary>
    public static IStringProvider Strings => TranslationService.Instance.English;

    /// <summary>Stores the season, the coach and the career's entry in the list of saves.</summary>
    public static void Save(bool withGameDays)
    {
        DataContainer container = DataContainer.Instance;
        container.SaveSeason(withGameDays);
        container.SavePlayer();
        if (container.DataSaver.GetCurrentGameId() is { } gameId
            && Season is { } season
            && season.GetTeamById<SportsTeam>(container.GetPlayerTeamId()) is { } team)
        {
            CareerStep.WhenStored(() => container.UpdateGameSaveMetadata(gameId, season, team));
        }
    }

    public static Task SaveAsync(bool withGameDays) => Task.Run(() => Save(withGameDays));

    /// <summary>
    /// Stores season and coach once more after a turning point, since a damaged file gives way to the version before it: a year that is over,
    /// or a draft, must not come back alone.
    /// </summary>
    public static void ReplaceEarlierVersions() => CareerStep.WhenStored(() =>
    {
        DataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.SavePlayer();
    });
}
