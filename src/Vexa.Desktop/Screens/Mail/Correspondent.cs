namespace Vexa.Desktop.Screens.Mail;

/// <summary>Who has written to the coach, and how he is shown: a player, a club, somebody of the staff or the press, or an office.</summary>
/// <param name="Name">The name without what he is.</param>
/// <param name="Role">What he is, if that is known.</param>
internal sealed record Correspondent(string Name, string? Role)
{
    /// <summary>Its emblem stands for every office that has none of its own.</summary>
    private const string LeagueOffice = "League Office";

    private Person? person;
    private BasketballPlayer? player;

    public BasketballTeam? Club { get; private init; }

    /// <summary>Somebody with a face.</summary>
    public bool IsPerson => person is not null || player is not null;

    public static Correspondent Of(PostmanMessage message, BasketballSeason season, BasketballTeam coachTeam)
    {
        if (season.GetTeamById(message.SenderTeamId) is not { } club)
        {
            // Free agents and recruits write from no club. Others write about a player, whose id the letter holds then.
            return season.GetPlayerById(message.TagId) is { } applicant && applicant.Name == message.Sender
                ? Of(message.Sender, applicant, null)
                : Of(message.Sender, season, coachTeam);
        }

        return ReceivedLetter.FindWriter(club, message) is { } writer
            ? Of(message.Sender, writer, club)
            : new Correspondent(message.Sender, club.NameInTable()) { Club = club };
    }

    /// <summary>Somebody of whom only the name is known: "Odessa Blunt, sportswriter", "League Office", "Seattle front office", or one of the coach's players.</summary>
    public static Correspondent Of(string sender, BasketballSeason season, BasketballTeam coachTeam)
    {
        string[] parts = sender.Split(", ", 2);
        if (parts.Length == 1 && IsOfClub(sender, coachTeam))
        {
            return new Correspondent(sender, null) { Club = coachTeam };
        }

        if (coachTeam.ListPlayers.Find(player => player.Name == sender) is { } writer)
        {
            return Of(sender, writer, coachTeam);
        }

        // A franchise player hears from his own coach, too.
        if (season.ListTeams.Find(team => (team != coachTeam || Career.Mode.FollowsOnePlayer) && team.CoachName == sender) is { } club)
        {
            return new Correspondent(sender, TranslationService.Instance.GetString("trade_coach", club.NameInTable())) { person = Person.CoachOf(club), Club = club };
        }

        return parts.Length == 1 && Career.Inbox.IsOffice(sender)
            ? new Correspondent(sender, null)
            : new Correspondent(parts[0], parts.ElementAtOrDefault(1).UcFirst()) { person = FindStaff(parts[0]) ?? PersonaAuthor.Cast(parts[0], Art.Role.Staff) };
    }

    /// <summary>His face, or the emblem of the club or the office.</summary>
    public Picture GetPicture(bool hasGround) =>
        player is not null ? TeamUiUtils.GetPortrait(player, Club, hasGround)
        : person is not null ? TeamUiUtils.GetPortrait(person, Club ?? CoachedTeam.Find(), hasGround)
        : Club is not null ? TeamUiUtils.GetTeamLogo(Club)
        : TeamUiUtils.GetTeamLogo(EmblemArt.Instance.Badges.ContainsKey(Name) ? Name : LeagueOffice);

    /// <summary>"Odessa Blunt, day 43".</summary>
    public string Sign(PostmanMessage message, BasketballSeason season) => LetterDate.Describe(message, season) is { Length: > 0 } date
        ? TranslationService.Instance.GetString("mail_sender", Name, date.LcFirst())
        : Name;

    private static Correspondent Of(string sender, BasketballPlayer writer, BasketballTeam? club) =>
        new(sender, TranslationService.Instance.GetStringArray("player_positions").ElementAtOrDefault(writer.Position)) { player = writer, Club = club };

    /// <summary>Who works for the club looks here as he does at his work.</summary>
    private static Person? FindStaff(string name) => ClubStaff.Find(name) is { } known ? AvatarView.Cast(known) : null;

    private static bool IsOfClub(string sender, BasketballTeam team) =>
        (team.City.Length > 0 && sender.StartsWith(team.City, StringComparison.Ordinal)) || (team.Name.Length > 0 && sender.StartsWith(team.Name, StringComparison.Ordinal));
}
