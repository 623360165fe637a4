/*
 * Moves a player's friends, loves and teammate ties on by one game. FeelingsEngine calls
 * MayBecomeFriendWithTeammate and then UpdateRelationships, so a new tie already takes part in
 * that game's update. Each relationship can hand back a deed, which ApplyDeed turns into moods and
 * memories. A tie to a teammate carries the real player's id, while MeetSomebody makes up a new
 * friend. Very good or very bad teammate ties may end in the feed.
 */
namespace Vexa.Game.LifeSim;

/// <summary>The player's life off the court, which goes on after every game.</summary>
public partial class NpcPersonality
{
    private const int YoungestFriend = 21;
    private const int OldestFriend = 45;
    private const int MostForHate = 9;
    private const int LeastForLove = 91;

    /// <summary>In percent: the partner's gender is the less usual one.</summary>
    private const int OtherGenderChance = 4;

    public NpcRelationship? GetLoveRelationship() => ListRelationships.Find(relationship => relationship.IsLoveInterest());

    public bool IsInLove() => GetLoveRelationship() is not null;

    public void AddRelationship(string firstName, string name, int age, int gender, NpcRelationship.RelationshipType type) =>
        ListRelationships.Add(new NpcRelationship(type, new GenericNpc { FirstName = firstName, Name = name, Age = age, Gender = gender }));

    public void UpdateRelationships(SportsPlayer player, SeasonConfig? config, FeelingsMetadata metadata)
    {
        // Teammate ties count toward MaxFriends, too, and a love affair stops new friendships
        // here.
        if (!IsInLove() && ListRelationships.Count < metadata.MaxFriends && RandomExtension.RollD100() <= metadata.ProbabilityToCreateNewRelationships)
        {
            ListRelationships.Add(new NpcRelationship(NpcRelationship.RelationshipType.Friend, MeetSomebody(config)));
        }

        // Nothing in this loop may add or remove relationships, because changing a List during
        // foreach throws; the dead ones are therefore removed afterwards.
        foreach (NpcRelationship relationship in ListRelationships)
        {
            if (relationship.OnDayPassed(this, metadata) is { } deed)
            {
                // UpdateMemories has already run for this game, so the memory of this deed isn't
                // aged until the next one. The null player id keeps a wedding from adding a
                // chronicle.
                ApplyDeed(deed, metadata, null);
            }
        }

        ListRelationships.RemoveAll(relationship => relationship.IsDead());
        if (RandomExtension.RollD100() < metadata.ProbabilityToBalanceHumors)
        {
            BalancePadIfPossible();
        }

        ManageTeammateRelationship(player, metadata);
    }

    /// <summary>Each player has one teammate at most whom he likes best, or can't stand.</summary>
    public void MayBecomeFriendWithTeammate(SportsPlayer player, SportsTeam team, FeelingsMetadata metadata)
    {
        // Ties to departed teammates go first, which frees the place for a new one in the same
        // game.
        ListRelationships.RemoveAll(relationship => relationship.Type == NpcRelationship.RelationshipType.Teammates && team.GetPlayerById(relationship.RelationshipNpc.Id) is null);
        if (ListRelationships.Exists(relationship => relationship.Type == NpcRelationship.RelationshipType.Teammates)
            || RandomExtension.RollD100() > metadata.ProbabilityToCreateNewRelationships
            || team.GetListAllPlayers().FindAll(other => other.Id != player.Id).Sample() is not { } teammate)
        {
            return;
        }

        // The teammate's id must be kept, because the check above looks him up by it and would
        // otherwise drop the tie after the next game.
        GenericNpc friend = new(teammate.Id)
        {
            Name = teammate.Name,
            Age = teammate.Age,
            Gender = teammate.IsFemale() ? Npc.GenderFemale : Npc.GenderMale,
        };
        ListRelationships.Add(new NpcRelationship(NpcRelationship.RelationshipType.Teammates, friend));
    }

    private static GenericNpc MeetSomebody(SeasonConfig? config)
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        // In a women's league a roll of 50 gives true != false, a man, and a roll of 4 gives true
        // != true, a woman; in the other league it is the reverse. Without a config it is a man.
        bool isMan = config is null || config.IsWomenLeague != (RandomExtension.RollD100() <= OtherGenderChance);
        return new GenericNpc
        {
            Gender = isMan ? Npc.GenderMale : Npc.GenderFemale,
            FirstName = NpcRules.DrawFirstName(words, !isMan),
            Name = DataContainer.Instance.GetListLastNames().Sample() ?? "",
            Age = RandomExtension.NextInt(YoungestFriend, OldestFriend),
            OriginCity = words.ListCities.GenerateText(),
        };
    }

    /// <summary>What everybody on the team sees, a reporter sees in the end.</summary>
    private void ManageTeammateRelationship(SportsPlayer player, FeelingsMetadata metadata)
    {
        if (ListRelationships.Find(relationship => relationship.Type == NpcRelationship.RelationshipType.Teammates) is not { } teammate
            || RandomExtension.RollD100() >= metadata.ProbabilityToPostAboutTeammatesRelationship)
        {
            return;
        }

        // From 10 to 90 points the list is empty and nothing is posted.
        List<string> messages = teammate.HealthPoints switch
        {
            <= MostForHate => metadata.ListTeammatesHateMessages,
            >= LeastForLove => metadata.ListTeammatesLoveMessages,
            _ => [],
        };
        if (messages.Count > 0)
        {
            string text = ToldTexts.GetInstance().Draw(messages)
                .PutName("PLAYER2", teammate.RelationshipNpc.Name.EscapeTags())
                .PutName("PLAYER", player.Name.EscapeTags());
            Career.Feed.AddGenericMessage(Career.Feed.GetRandomReporter(), Career.Texts.ReplaceGenderTexts(text, player), false, 0, null);
        }
    }

    /// <summary>One strong feeling carries another that is low.</summary>
    private void BalancePadIfPossible()
    {
        const int strong = 50;
        const int share = 20;
        if (Pleasure < -strong)
        {
            if (Arousal > strong)
            {
                // Both moods were beyond 50, so 20 points toward zero can't leave the range, and
                // no clamping is needed.
                Move(share, -share);
            }
            else if (Dominance > strong)
            {
                Move(share, 0, -share);
            }
        }

        // Each check sees what the one before has left. Pleasure, arousal and dominance of -80,
        // -80 and 95 become -60, -80 and 75, and then -60, -60 and 55.
        if (Arousal < -strong)
        {
            if (Pleasure > strong)
            {
                Move(-share, share);
            }
            else if (Dominance > strong)
            {
                Move(0, share, -share);
            }
        }

        if (Dominance < -strong)
        {
            if (Pleasure > strong)
            {
                Move(-share, 0, share);
            }
            else if (Arousal > strong)
            {
                Move(0, -share, share);
            }
        }
    }
}
