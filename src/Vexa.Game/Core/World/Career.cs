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

    public static IDodurEngine Articles => DataContainer.Instance.GetDodurEngine();

    public static INeverendingEngine Storyline => DataContainer.Instance.GetNeverendingEngine();

    public static IAnalyticsSender Analytics => DataContainer.Instance.AnalyticsSender;
}
