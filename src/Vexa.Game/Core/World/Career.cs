namespace Vexa.Game.Core;

/// <summary>
/// What exists once in the career that is played now. Whoever has something to say asks for it here, where he says it:
/// <c>Career.Inbox.SendGenericMessage(…)</c>.
/// </summary>
public static class Career
{
    public static CareerMode Mode => BasketballDataContainer.Instance.GetSeason()?.Mode ?? CareerMode.Of(GameMode.REGULAR);

    public static IPostmanEngine Inbox => DataContainer.Instance.GetPostmanEngine();

    public static IPersonaEngine Feed => DataContainer.Instance.GetPersonaEngine();

    /// <summary>The feed, with the posts that only a basketball league has.</summary>
    public static BasketballPersonaEngine BasketballFeed => (BasketballPersonaEngine)Feed;

    public static IDodurEngine Articles => DataContainer.Instance.GetDodurEngine();

    public static INeverendingEngine Storyline => DataContainer.Instance.GetNeverendingEngine();

    public static IAnalyticsSender Analytics => DataContainer.Instance.AnalyticsSender;

    /// <summary>Turns the templates of all that is written in the league into texts.</summary>
    public static BaseProceduralTextEngine Texts => DataContainer.Instance.ProceduralTextEngine;

    /// <summary>The words by key for what is written in the league, which is English whatever language the window speaks.</summary>
    public static IStringProvider Strings => TranslationService.Instance.English;
}
