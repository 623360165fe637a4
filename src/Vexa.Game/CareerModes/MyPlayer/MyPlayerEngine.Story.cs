/*
 * Picks and prepares the story event of a day, and runs the two threads that go on beside the
 * games: famous fans and the rival. GetRandomEvent filters the stories by day, dice and
 * conditions; when an answer leads on to another story, PrepareFollowUp fetches that one by id,
 * and both end in Prepare. OnGameEnd calls UnlockFamousFan and ManageRivalry, and OnSeasonEnd
 * calls OnSeasonEndForRival. These three change the franchise player without saving him, because
 * their callers save once afterwards. The rival's id on the franchise player links his
 * introduction to the later season ends.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The franchise player's rival, his famous fans, and what happens to him between two games.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>
    /// Counted in season days: on days up to 3 nothing happens, from day 4 on something may.
    /// </summary>
    private const int FirstEventDay = 4;

    /// <summary>Of an elite player's game: 5 points, or 2 assists.</summary>
    private const double PartOfKnownPlayer = 0.25;

    /// <summary>What happens to him today, ready to be shown, or nothing.</summary>
    public RandomEvent? GetRandomEvent(PlayerProfile profile, BasketballSeason season, BasketballTeam coachTeam)
    {
        if (GetPlayer() is not { } player || season.IsInPlayoffs || season.CurrentDay < FirstEventDay || GetPlayerFromTeam(coachTeam) is not { } seasonPlayer)
        {
            return null;
        }

        MyPlayerEvents events = MyPlayerMetadata.GenericRandomEvents;
        // The story of the first season comes before the dice and skips its own conditions. It is
        // returned again on later calls until the profile lists its id among the unique events,
        // which this method doesn't do itself. When the catalogue has no story with that id, the
        // day goes on as an ordinary one.
        if (seasonPlayer.SeasonsCount == 1 && season.CurrentDay >= events.FpSjEventDay && !profile.ListUniqueEvents.Contains(events.FpSjEventId)
            && events.ListEvents.Find(story => story.Id == events.FpSjEventId) is { } first)
        {
            return Prepare(first, profile, season, coachTeam, seasonPlayer);
        }

        if (RandomExtension.RollD100() >= MyPlayerMetadata.ProbabilityOfRandomEvent)
        {
            return null;
        }

        // Without a known sponsor this is an empty list, and only the generic stories compete.
        List<RandomEvent> ofSponsor = MyPlayerMetadata.GetSponsorById(player.SponsorId)?.ListRandomEvents ?? [];
        // The first-season story and the follow-ups are kept out, since they have their own ways
        // in. A unique story drops out once the profile lists it. The conditions must hold
        // together: Holds answers those of this mode, and its null, unlike false, hands the
        // question to the condition itself.
        List<RandomEvent> fitting = [.. events.ListEvents.Concat(ofSponsor).Where(story => story.Id != events.FpSjEventId
            && !story.IsFollowUp
            && !(story.IsUnique && profile.ListUniqueEvents.Contains(story.Id))
            && story.ListConditions.TrueForAll(condition => Holds(condition, player, seasonPlayer) ?? condition.Holds(profile, season, coachTeam)))];

        // A sponsor has but three. Once they are told, they wait their turn among the others.
        if (fitting.FindAll(story => ofSponsor.Contains(story) && !ToldTexts.GetInstance().HasTold(story.Id)) is { Count: > 0 } untold && RandomExtension.GetRandomBool())
        {
            // Narrows the draw to the sponsor's untold stories. When the coin falls the other way,
            // they stay in the draw with the rest.
            fitting = untold;
        }

        return fitting.Count == 0 ? null : Prepare(ToldTexts.GetInstance().Draw(fitting, story => story.Id), profile, season, coachTeam, seasonPlayer);
    }

    /// <summary>The event to which an answer has led, ready to be shown.</summary>
    public RandomEvent? PrepareFollowUp(string id, PlayerProfile profile, BasketballSeason season, BasketballTeam coachTeam) =>
        MyPlayerMetadata.ListSponsors.SelectMany(sponsor => sponsor.ListRandomEvents).Concat(MyPlayerMetadata.GenericRandomEvents.ListEvents).FirstOrDefault(story => story.Id == id) is { } next
        && GetPlayerFromTeam(coachTeam) is { } seasonPlayer
            ? Prepare(next, profile, season, coachTeam, seasonPlayer)
            : null;

    /// <summary>
    /// Works on what BeginOccurrence returns, not on the catalogue's story directly. Both players
    /// are set before GenerateTokens, which doesn't receive the second one as an argument.
    /// </summary>
    private static RandomEvent Prepare(RandomEvent story, PlayerProfile profile, BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer seasonPlayer)
    {
        RandomEvent occurrence = story.BeginOccurrence();
        occurrence.SelectedPlayer = seasonPlayer;
        // He is left out by id, so that a story about two players can't pair him with himself.
        occurrence.SecondaryPlayer = coachTeam.ListPlayers.FindAll(other => other.Id != seasonPlayer.Id).Sample();
        occurrence.GenerateTokens(profile, season, coachTeam);
        return occurrence;
    }

    /// <summary>What only this mode can answer; nothing for all other conditions.</summary>
    private static bool? Holds(RandomEventCondition condition, MyFranchisePlayer player, BasketballPlayer seasonPlayer) => condition.Type switch
    {
        RandomEventCondition.ConditionType.LEVEL => player.SponsorLevel >= condition.Value,
        RandomEventCondition.ConditionType.FRANCHISE_POINTS => player.FranchisePoints >= condition.Value,
        RandomEventCondition.ConditionType.MY_PLAYER_STAT => Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Any(index => player.GetRatingByIndex(index) >= condition.Value),
        RandomEventCondition.ConditionType.MY_PLAYER_PLAYS => IsSeenPlaying(seasonPlayer),
        _ => null,
    };

    /// <summary>Whoever sits on the bench gets no songs about his shots, and nobody wants him away from his club.</summary>
    private static bool IsSeenPlaying(BasketballPlayer seasonPlayer) => seasonPlayer.CompareWithElite() >= PartOfKnownPlayer;

    /// <summary>
    /// Draws among the fans whose id he doesn't have yet, so nobody is announced twice, and nothing
    /// happens once the list is used up. The caller has already rolled for the chance and saves the
    /// new id afterwards.
    /// </summary>
    private void UnlockFamousFan(MyFranchisePlayer player, BasketballPlayer seasonPlayer)
    {
        if (MyPlayerMetadata.ListFamousFans.FindAll(fan => !player.ListFamousFans.Contains(fan.Id)).Sample() is { } fan)
        {
            player.ListFamousFans.Add(fan.Id);
            string text = ToldTexts.GetInstance().Draw(MyPlayerMetadata.ListFamousFanUnlockMessages).PutName("PLAYER", seasonPlayer.Name.EscapeTags());
            Career.Feed.AddGenericMessage(fan.GetCompleteName(), Career.Texts.ReplaceGenderTexts(text, seasonPlayer), false, 0, null);
        }
    }

    /// <summary>From a day of the player's second season on, somebody turns up elsewhere who wants the same. A child meets the rival's child.</summary>
    private void ManageRivalry(BasketballSeason season, MyFranchisePlayer player, BasketballPlayer seasonPlayer, BasketballTeam coachTeam)
    {
        const int firstRatings = 10;
        const int age = 18;
        const int potential = 5;
        // With an introduction set to season 2, day 10, day 9 of season 2 is too early and day 10
        // is right. From season 3 on the day no longer counts, so an introduction that was missed
        // is made up for.
        bool isTime = seasonPlayer.SeasonsCount > MyPlayerMetadata.RivalIntroductionSeason
            || (seasonPlayer.SeasonsCount == MyPlayerMetadata.RivalIntroductionSeason && season.CurrentDay >= MyPlayerMetadata.RivalIntroductionDay);
        // The stored id makes this happen once per career, although it is asked after games again
        // and again. The club is drawn among the others, since a rival has to start elsewhere.
        if (!isTime || player.RivalPlayerId is not null || season.ListTeams.FindAll(team => team.Id != coachTeam.Id).Sample() is not { } club)
        {
            return;
        }

        BasketballPlayer rival = BasketballPlayer.GeneratePlayer(FamilyNames.NamePeer(MyPlayerMetadata.RivalName, seasonPlayer.Name), seasonPlayer.Position, SportsPlayer.PlayerLevelRookie, 0);
        // The same five ratings that OnSeasonEndForRival later replaces with higher ones.
        rival.UpdateFromFranchisePlayer(firstRatings, firstRatings, firstRatings, firstRatings, firstRatings);
        rival.ResetAllCareerStatsForMyPlayer();
        rival.Age = age;
        rival.Potential = potential;
        rival.Gender = seasonPlayer.Gender;
        rival.CurrentContract = new SportsContract(ContractYears, 0, false, false);
        club.AddNewPlayer(rival);
        // Stored even when no friendship comes about. The rival then still improves with the
        // seasons, but has no friend entry through which to send messages.
        player.RivalPlayerId = rival.Id;
        if (MakeFriend(player, rival) is { } friend)
        {
            SendFriendMessage(player, friend.Id, PutClubs(MyPlayerMetadata.RivalIntroductionMessage, coachTeam, seasonPlayer, club, rival));
        }
    }

    /// <summary>The rival never stops getting better, and never keeps quiet about a season.</summary>
    private void OnSeasonEndForRival(BasketballSeason season, BasketballTeam coachTeam, MyFranchisePlayer player)
    {
        const int ratingsPerSeason = 10;
        const int mostSeasons = 11;
        if (player.RivalPlayerId is not { } rivalId || season.GetPlayerById(rivalId) is not { } rival || GetPlayerFromSeason(season) is not { } seasonPlayer)
        {
            return;
        }

        // With an introduction in season 2, a player whose count is 4 gives 4 - 2 + 1 = 3, and the
        // rival gets 30 in each rating. The clamp keeps the result between 10 and 110, so he stops
        // rising after eleven seasons. The value is worked out anew and not added to the old one,
        // so a repeated call changes nothing.
        int seasons = seasonPlayer.SeasonsCount - MyPlayerMetadata.RivalIntroductionSeason + 1;
        int rating = Math.Clamp(seasons, 1, mostSeasons) * ratingsPerSeason;
        rival.UpdateFromFranchisePlayer(rating, rating, rating, rating, rating);
        // Checked only after the ratings are set: a rival without a message still improves. He
        // keeps quiet when he has no club, plays for the same team by now, or is no longer among
        // the friends.
        if (season.GetPlayerTeamById(rivalId) is not { } club || club.Id == coachTeam.Id
            || player.GetFriendByPlayerId(rivalId) is not { } friend)
        {
            return;
        }

        // The player's own title is asked first, then the rival's; any other champion leads to the
        // general messages.
        List<string> texts = season.PlayoffsChampionTeamId == coachTeam.Id ? MyPlayerMetadata.RivalCoachChampionMessages
            : season.PlayoffsChampionTeamId == club.Id ? MyPlayerMetadata.RivalChampionMessages
            : MyPlayerMetadata.RivalSeasonEndMessages;
        SendFriendMessage(player, friend.Id, PutClubs(ToldTexts.GetInstance().Draw(texts), coachTeam, seasonPlayer, club, rival));
    }
}
