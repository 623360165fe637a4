/*
 * Turns events in the coach's career, such as games, awards, contracts and season changes, into
 * NpcDeeds and applies them to the personality of the player concerned. The personalities sit in
 * one dictionary by player id, read from the save store on first use and changed in place.
 * GetNpcPersonality creates a missing one unless shouldCreate is false, so a mere question can add
 * an entry. Changes reach the store once SaveFeelings runs; OnPlayerScoring and
 * OnPlayerHumiliatedByTeam leave that to a later call. The reply methods pick a text by the
 * player's mood or by a memory.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Keeps the personalities of the coach's players: what happens to them moves their moods, and they remember it.</summary>
public sealed class FeelingsEngine
{
    /// <summary>
    /// Load and Save share this key, so a changed value would leave the stored personalities
    /// unread.
    /// </summary>
    public const string PrefsFeelings = "PREFS_ARDAN_PER";

    /// <summary>By fifteen points every other defeat would be one.</summary>
    private const int HumiliatingMargin = 30;

    /// <summary>In percent: somebody else on the team would have liked the award, too.</summary>
    private const int EnvyChance = 9;

    private Dictionary<string, NpcPersonality>? mapPlayerIdAndPersonality;

    public static FeelingsEngine GetInstance() => GameWorld.Current.CareerSingle<FeelingsEngine>();

    public FeelingsMetadata FeelingsMetadata => GameAssets.Get<FeelingsMetadata>();

    /// <summary>
    /// The loaded dictionary, or an empty one when the store gives null, is kept in the field, so
    /// later calls don't read the store again. Callers get the live dictionary, not a copy.
    /// </summary>
    public Dictionary<string, NpcPersonality> GetPersonalities() =>
        mapPlayerIdAndPersonality ??= DataContainer.Instance.DataSaver.Load<Dictionary<string, NpcPersonality>>(PrefsFeelings, true) ?? [];

    /// <summary>Nothing for a player without one, unless it should be created.</summary>
    public NpcPersonality? GetNpcPersonality(string npcId, bool shouldCreate) =>
        shouldCreate ? GetNpcPersonality(npcId) : GetPersonalities().GetValueOrDefault(npcId);

    /// <summary>The player's personality, which shows for the first time when somebody asks.</summary>
    public NpcPersonality GetNpcPersonality(string npcId)
    {
        if (!GetPersonalities().TryGetValue(npcId, out NpcPersonality? personality))
        {
            personality = new NpcPersonality();
            // The traits are drawn at random on construction, so without this entry the next call
            // would return a different character.
            GetPersonalities()[npcId] = personality;
        }

        return personality;
    }

    /// <summary>
    /// Goes through GetPersonalities, so a save before any read loads the stored entries first
    /// instead of writing null over them.
    /// </summary>
    public void SaveFeelings() => DataContainer.Instance.DataSaver.Save(PrefsFeelings, GetPersonalities(), true);

    public void OnBasketballGamePlayed(SeasonConfig seasonConfig, BasketballGame game, BasketballTeam coachTeam, BasketballTeam otherTeam)
    {
        int margin = game.GetTeamScore(coachTeam.Id) - game.GetTeamScore(otherTeam.Id);
        // After a draw nothing moves at all: moods don't fade, memories don't age and
        // relationships stand still.
        if (margin == 0)
        {
            return;
        }

        // Losing by 29 is a Loss, losing by 30 a Humiliation.
        NpcDeed.DeedType deed = margin > 0 ? NpcDeed.DeedType.Win
            : margin > -HumiliatingMargin ? NpcDeed.DeedType.Loss
            : NpcDeed.DeedType.Humiliation;
        foreach (SportsPlayer player in coachTeam.GetListAllPlayers())
        {
            NpcPersonality personality = GetNpcPersonality(player.Id);
            // Fading comes first so that this game's deed counts in full. The memory it leaves is
            // aged at once by UpdateMemories: a Loss remembered with S at 30 starts at 30 / 40 + 1
            // = 1, drops to 0 and is removed in the same game.
            personality.FadeMoods();
            personality.ApplyDeed(new NpcDeed(deed, otherTeam.Id), FeelingsMetadata, player.Id);
            personality.UpdateMemories();
            personality.MayBecomeFriendWithTeammate(player, coachTeam, FeelingsMetadata);
            personality.UpdateRelationships(player, seasonConfig, FeelingsMetadata);
        }

        SaveFeelings();
    }

    /// <summary>The season is put behind one, except for a title.</summary>
    public void OnSeasonEnded(SportsTeam coachTeam, bool hasWonCup)
    {
        foreach (SportsPlayer player in coachTeam.GetListAllPlayers())
        {
            // Clearing must come before the CupWon deed, or the title's memory would go with the
            // rest.
            GetNpcPersonality(player.Id, false)?.ClearMemories();
            if (hasWonCup)
            {
                Apply(player, new NpcDeed(NpcDeed.DeedType.CupWon));
            }
        }

        SaveFeelings();
    }

    public void OnAwardWon(SportsTeam coachTeam, SportsPlayer awardedPlayer)
    {
        Apply(awardedPlayer, new NpcDeed(NpcDeed.DeedType.Awards));
        // The teammate is drawn only after the roll succeeds, and a null sample means that nobody
        // is envious. ApplyDeed then moves him only if both his O and F are low.
        if (RandomExtension.RollD100() <= EnvyChance && coachTeam.GetListAllPlayers().FindAll(player => player.Id != awardedPlayer.Id).Sample() is { } other)
        {
            Apply(other, new NpcDeed(NpcDeed.DeedType.AwardsToSomeoneElse));
        }

        SaveFeelings();
    }

    public void OnPlayerScoring(SportsPlayer player) => Apply(player, new NpcDeed(NpcDeed.DeedType.Scoring));

    public void OnPlayerHumiliatedByTeam(SportsPlayer player, SportsTeam secondTeam) =>
        Apply(player, new NpcDeed(NpcDeed.DeedType.Humiliation, secondTeam.Id));

    public void OnContractSuccess(SportsPlayer player)
    {
        Apply(player, new NpcDeed(NpcDeed.DeedType.ContractSuccess));
        GetNpcPersonality(player.Id).OnContractSuccess();
        SaveFeelings();
    }

    public void OnContractFailure(SportsPlayer player)
    {
        Apply(player, new NpcDeed(NpcDeed.DeedType.ContractFailure));
        SaveFeelings();
    }

    /// <summary>Who has left the club is forgotten; the others start the season fresh.</summary>
    public void OnNewSeasonStarted(SportsTeam coachTeam, MinorTeam? minorTeam)
    {
        List<string> players = coachTeam.GetListAllPlayers().ConvertAll(player => player.Id);
        // Players of the minor team keep their entries as they are; OnNewSeasonStarted below runs
        // just for coachTeam. A null minorTeam adds nobody.
        HashSet<string> organisation = [.. players, .. (minorTeam?.GetListPlayers<SportsPlayer>() ?? []).Select(player => player.Id)];
        // ToList copies the ids first, so that Remove doesn't change the dictionary while its keys
        // are being walked.
        foreach (string gone in GetPersonalities().Keys.Where(id => !organisation.Contains(id)).ToList())
        {
            GetPersonalities().Remove(gone);
        }

        players.ForEach(id => GetNpcPersonality(id, false)?.OnNewSeasonStarted());
        SaveFeelings();
    }

    /// <summary>Then he wants to be left alone for some games. So does who is new.</summary>
    public bool HasJustTalked(SportsPlayer player) => GetNpcPersonality(player.Id).HasBeenTalkedToRecently(FeelingsMetadata);

    /// <summary>
    /// A player without a personality counts as not in love, and none is created for him.
    /// </summary>
    public bool HasPlayerALoveAffair(SportsPlayer player) => GetNpcPersonality(player.Id, false)?.IsInLove() == true;

    /// <summary>Somebody whom the prodigy married before he joined the club.</summary>
    public void AddGirlfriendFromProdigy(SportsPlayer player, string girlfriendName)
    {
        string name = DataContainer.Instance.GetListLastNames().Sample() ?? "";
        GetNpcPersonality(player.Id)
            .AddRelationship(girlfriendName, name, RandomExtension.NextInt(19, 23), Npc.GenderFemale, NpcRelationship.RelationshipType.Married);
        SaveFeelings();
    }

    public NpcMessage? GetCongratulateReplyMessage(SportsPlayer player) => DrawReaction(player, FeelingsMetadata.ListCongratulateReactionMessages);

    public NpcMessage? GetCriticizeReplyMessage(SportsPlayer player) => DrawReaction(player, FeelingsMetadata.ListCriticizeReactionMessages);

    /// <summary>What the player says about a memory of his.</summary>
    public NpcMessage? GetMemoryReplyMessage(NpcMemory memory) =>
        Draw(FeelingsMetadata.ListMemoryReplies.FindAll(message => message.IsExposingMemory && message.MemoryType == memory.Type));

    private static NpcMessage? Draw(List<NpcMessage> messages) =>
        messages.Count == 0 ? null : ToldTexts.GetInstance().Draw(messages, message => message.Message);

    private NpcMessage? DrawReaction(SportsPlayer player, List<NpcMessage> messages)
    {
        // A player new to the engine gets a personality here, whose moods are 0 and so Neutral. He
        // answers only if a message lists Neutral; otherwise the result is null.
        NpcPersonality.Temperament mood = GetNpcPersonality(player.Id).GetCurrentTemperament();
        return Draw(messages.FindAll(message => message.ListTemperamentConditions.Contains(mood)));
    }

    private void Apply(SportsPlayer player, NpcDeed deed) => GetNpcPersonality(player.Id).ApplyDeed(deed, FeelingsMetadata, player.Id);
}
