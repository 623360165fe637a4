namespace Vexa.Desktop.Widgets;

/// <summary>Who wrote a post: a club of the league, which shows its emblem, or a person of the press or the stands.</summary>
/// <param name="Title">The key of what he is.</param>
internal sealed record PersonaAuthor(string Title, bool IsVerified)
{
    private const int YoungestAge = 24;
    private const int AgeSpan = 46;

    public Picture? Emblem { get; private init; }

    public Person? Person { get; private init; }

    /// <summary>Known of the press alone.</summary>
    public string? Bio { get; private init; }

    public static PersonaAuthor Of<T>(PersonaMessage message, IReadOnlyList<T>? listTeams) where T : SportsTeam
    {
        if (listTeams?.FirstOrDefault(team => team.Id == message.AuthorId) is { } club)
        {
            return new PersonaAuthor(GetTitleAt(club, message.Author), true) { Emblem = TeamUiUtils.GetTeamLogo(club) };
        }

        if (Career.Feed.GetJournalistById(message.AuthorId) is var journalist && (journalist is not null || message.AuthorId == PersonaSample.PressId))
        {
            return new PersonaAuthor("persona_journalist", true) { Person = Cast(message.Author, Role.Journalist), Bio = journalist?.Bio };
        }

        if (Career.Feed.GetCommentatorById(message.AuthorId) is { } commentator)
        {
            return new PersonaAuthor("persona_commentator", true) { Person = Cast(message.Author, Role.Staff), Bio = commentator.Bio };
        }

        if (ExpeditionEngine.GetInstance().GetListCrewArcheologists().Find(archeologist => archeologist.GetCompleteName() == message.Author) is { } traveler)
        {
            return new PersonaAuthor("persona_archeologist", false) { Person = Person.FromPortraitName(Avatar.GetName(traveler.Avatar)) is { } face ? face with { Age = traveler.Age } : Cast(message.Author, Role.Staff) };
        }

        // Fans who post under their names have no other id.
        return message.AuthorId == PersonaSample.FanId || message.AuthorId == message.Author
            ? new PersonaAuthor("persona_fan", false) { Person = Cast(message.Author, Role.Fan) }
            : new PersonaAuthor("persona_analyst", message.AuthorId.Length > 0) { Person = Cast(message.Author, Role.Staff) };
    }

    /// <summary>The same name always has the same face.</summary>
    public static Person Cast(string name, Role role) =>
        StoryPeople.Find(name) ?? new Person(name, Career.Feed.IsWoman(name), YoungestAge + KeyedChoice.Pick(name, "age", AgeSpan), role);

    /// <summary>Players and the coach speak through their club's account, under their own names. Nobody else does: the club was called so before.</summary>
    private static string GetTitleAt(SportsTeam club, string author) =>
        author == club.Name || author == club.NameAtStart() ? "persona_club"
        : author.StartsWith(CoachPosts.CoachTitle, StringComparison.Ordinal) ? "head_coach"
        : BasketballDataContainer.Instance.GetSeason()?.GetEveryone().Exists(player => player.Name == author) == true ? "persona_player"
        : "persona_club";
}
