using Avalonia.Media;
using Vexa.Desktop.Art;

namespace Vexa.Desktop.Widgets;

/// <summary>Who wrote a post: a club of the league, somebody of the press, or a fan.</summary>
/// <param name="Role">The key of what he is.</param>
/// <param name="Bio">Known of the press alone.</param>
internal sealed record PersonaAuthor(Picture? Portrait, string Role, bool IsVerified, string? Bio = null)
{
    private const int YoungestAge = 24;
    private const int AgeSpan = 46;

    public static PersonaAuthor Of<T>(PersonaMessage message, IReadOnlyList<T>? listTeams) where T : SportsTeam
    {
        if (listTeams?.FirstOrDefault(team => team.id == message.AuthorId) is { } club)
        {
            return new PersonaAuthor(TeamUiUtils.GetTeamLogo(club), "persona_club", true);
        }

        IPersonaEngine feed = DataContainer.Instance.GetPersonaEngine();
        if (feed.getJournalistById(message.AuthorId) is { } journalist)
        {
            return new PersonaAuthor(Draw(message.Author, Clothes.Blazer), "persona_journalist", true, journalist.bio);
        }

        if (feed.getCommentatorById(message.AuthorId) is { } commentator)
        {
            return new PersonaAuthor(Draw(message.Author, Clothes.Suit), "persona_commentator", true, commentator.bio);
        }

        return message.AuthorId == PersonaSample.FAN_ID
            ? new PersonaAuthor(Draw(message.Author, Clothes.Hood), "persona_fan", false)
            : new PersonaAuthor(Draw(message.Author, Clothes.Polo), "persona_analyst", message.AuthorId.Length > 0);
    }

    /// <summary>The same name always has the same face.</summary>
    private static PortraitPicture Draw(string name, Clothes clothes)
    {
        Color kit = CoachTeam.Find() is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor;
        int age = YoungestAge + KeyedChoice.Pick(name, "age", AgeSpan);
        return new PortraitPicture(Casting.Of(name, DataContainer.Instance.GetPersonaEngine().IsWoman(name), age), new Outfit(clothes, kit, Colors.White));
    }
}
