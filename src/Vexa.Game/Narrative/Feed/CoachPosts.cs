namespace Vexa.Game.Narrative;

/// <summary>What the coach posts to the feed himself, in his own words.</summary>
public static class CoachPosts
{
    public const int MaxCharactersCount = 240;

    /// <summary>In training points, once in a career for each voice but the club's.</summary>
    public const int UnlockFeaturePrice = 500;

    /// <summary>Before his name.</summary>
    public const string CoachTitle = "Coach ";

    private const int MinCharactersCount = 3;

    private static PlayerProfile? Coach => DataContainer.Instance.GetPlayer();

    private static BasketballTeam Team => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    public static bool CanBePosted(string text) => text.Length <= MaxCharactersCount && text.Trim().Length >= MinCharactersCount;

    public static bool IsUnlocked(PostVoice voice) => Career.Mode.FollowsOnePlayer || voice switch
    {
        PostVoice.Poll => Coach?.HasPersonaUnlockedPolls == true,
        PostVoice.Coach => Coach?.HasPersonaUnlockedCoachAccount == true,
        PostVoice.Fan => Coach?.HasPersonaUnlockedFanAccount == true,
        _ => true,
    };

    /// <summary>False when the team can't pay.</summary>
    public static bool Unlock(PostVoice voice)
    {
        if (Coach is not { } coach)
        {
            return false;
        }

        (string happening, string source) = voice switch
        {
            PostVoice.Poll => ("EVENT_PERSONA_UNLOCK_POLLS", "persona_polls"),
            PostVoice.Coach => ("EVENT_PERSONA_UNLOCK_COACH", "persona_coach"),
            _ => ("EVENT_PERSONA_UNLOCK_FAN", "persona_fab"),
        };
        return ClubPurse.Pay(Team, UnlockFeaturePrice, source, () =>
        {
            coach.HasPersonaUnlockedPolls |= voice == PostVoice.Poll;
            coach.HasPersonaUnlockedCoachAccount |= voice == PostVoice.Coach;
            coach.HasPersonaUnlockedFanAccount |= voice == PostVoice.Fan;
            DataContainer.Instance.SavePlayer();
            CareerStep.WhenStored(() => Career.Analytics.SendEvent(happening));
        });
    }

    /// <summary>A poll needs both of its answers; else it is a post like any other.</summary>
    public static PersonaMessage Publish(PostVoice voice, string text, string choice1 = "", string choice2 = "")
    {
        IPersonaEngine feed = Career.Feed;
        BasketballTeam team = Team;
        (choice1, choice2) = (choice1.Trim(), choice2.Trim());
        if (voice == PostVoice.Poll && choice1.Length > 0 && choice2.Length > 0)
        {
            return feed.AddPollMessage(team, text, choice1, choice2);
        }

        (string author, string authorId) = voice switch
        {
            PostVoice.Coach => (CoachTitle + team.CoachName, team.Id),
            PostVoice.Fan => (DataContainer.Instance.GetListLastNames().Sample() ?? "", PersonaSample.FanId),
            _ => (GetSpeaker(team), team.Id),
        };
        return feed.AddGenericMessage(author, text.EscapeTags().AsName(), true, 0, authorId);
    }

    /// <summary>What a fan answers, which then stands in the feed, too. Nothing when nobody does.</summary>
    public static async Task<string?> AskFans(string text)
    {
        if (!BackendAccount.Instance.IsLoggedIn)
        {
            return null;
        }

        (BasketballTeam team, IPersonaEngine feed) = (Team, Career.Feed);
        MpApiResponse? reply = await StudioApi.PostPersonaMessage(BackendAccount.Instance.GetGamerTag(), team.City, team.Name, text).OrNothing();
        // By then days may be passing, or another career is played.
        if (reply is not { Success: true, Message: { Length: > 0 } reaction } || GameWorld.Current.IsBusy || Career.Feed != feed)
        {
            return null;
        }

        feed.AddArbitraryFanMessage(reaction.EscapeTags().AsName());
        return reaction;
    }

    private static string GetSpeaker(BasketballTeam team) =>
        Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayerFromSeason(BasketballDataContainer.Instance.GetSeason()!) is { } player
            ? player.Name
            : team.NameAtStart();
}
