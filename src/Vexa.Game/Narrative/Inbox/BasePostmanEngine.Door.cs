namespace Vexa.Game.Narrative;

/// <summary>
/// The inbox's door: which letters the mode of this career can get. Who has something to tell sends his letter in any career. What is news
/// for everybody in one league, such as an award, passes without being named here.
/// </summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>What only a coach can act on: a franchise player has no use for mail about it.</summary>
    private static readonly string[] CoachTags =
    [
        FreeAgencyTag, ContractExtensionTag, DraftTag, TradesTag, MinorTeamTag, PlotTag, RivalryTag, UniversityTag, TutorialTag,
        FavoritePlayerTag, FrontOfficeTag, ScoutsTag, ProdigyTag, HighSchoolTag, RedezazavaTag, RateAppTag,
    ];

    private HashSet<object>? lettersToCoaches;
    private HashSet<object>? lettersToClubCoaches;
    private HashSet<object>? lettersToClubs;

    /// <summary>To whoever leads a team.</summary>
    private HashSet<object> LettersToCoaches => lettersToCoaches ??=
    [
        PostmanData.ListRetiringPlayersMessages, PostmanData.ListTessarAwardMessages, PostmanData.ListQuendalAwardMessages,
        PostmanData.ListCoverMessages, PostmanData.ListNicknameMessages, PostmanData.ListHofMessages,
    ];

    /// <summary>To the coach of a club: a university has neither arena nor minor team, and signs nobody whom it could trade.</summary>
    private HashSet<object> LettersToClubCoaches => lettersToClubCoaches ??=
    [
        PostmanData.ListMinorTeamReportMessages, PostmanData.ListStadiumBeginningMessage, PostmanData.ListStadiumExtensionsMessages,
        PostmanData.ListStadiumRenewMenuMessages, PostmanData.ListFreeAgencyTeam, PostmanData.ListFaContractReleaseMessages,
        PostmanData.ListUniversityNudgeMessages,
    ];

    /// <summary>To everybody in a league of clubs.</summary>
    private HashSet<object> LettersToClubs => lettersToClubs ??=
    [
        PostmanData.ListPreseasonEndMessages, PostmanData.ListYearProjectionMessages,
    ];

    /// <summary>Asked before a letter is written, by its kind.</summary>
    private bool IsWelcome(IReadOnlyList<PostmanMessage> kind)
    {
        CareerMode mode = Career.Mode;
        return (mode.LeadsTeam || !LettersToCoaches.Contains(kind))
            && (mode.LeadsClub || !LettersToClubCoaches.Contains(kind))
            && (!mode.IsCollege || !LettersToClubs.Contains(kind));
    }

    /// <summary>Asked when a mail arrives, by what it is about.</summary>
    private static bool IsWelcome(string? tag) => tag == ArenaTag
        ? Career.Season is not { } season || CareerGates.CanManageStadium(season)
        : Career.Mode.LeadsTeam || !CoachTags.Contains(tag);
}
