namespace Vexa.Game.Basketball;

/// <summary>What the player decides between two seasons: who stays, who moves, and what a tier's winner takes.</summary>
public partial class BasketballSeason
{
    public override void ApplyChoices(SeasonChoices choices)
    {
        BasketballTeam team = (BasketballTeam)Career.Team;
        BasketballTeam? newTeam = GetTeamById(choices.NewTeam?.Id);
        NoteClubOfSeason(Career.Coach, EarlyFarewell.Find(this, Career.Coach)?.Club ?? team);
        if (Mode.FollowsOnePlayer && newTeam is null && choices.Successor is null)
        {
            MyPlayerEngine.GetInstance().ProlongateContract(team, true);
        }

        if (Mode.IsCoachForHire && newTeam is not null)
        {
            ClubChange.MoveCoach(this, team, newTeam);
            team = newTeam;
        }

        if (choices.EpicReward is { } reward)
        {
            EpicEngine.GetInstance().ApplyEpicReward(team, reward);
        }
    }

    public override void OnSeasonClosed(SeasonChoices choices)
    {
        if (!Mode.FollowsOnePlayer || choices.Successor is not null)
        {
            return;
        }

        BasketballTeam team = (BasketballTeam)Career.Team;
        if (GetTeamById(choices.NewTeam?.Id) is { } newTeam && MyPlayerEngine.GetInstance().GetPlayer() is { } franchisePlayer)
        {
            ClubChange.MoveFranchisePlayer(this, franchisePlayer, team, newTeam);
        }

        if (choices.NewTeam is null)
        {
            Guard.Run("the coach's letter", () => SendCoachsLetter(team));
        }
    }

    /// <summary>
    /// The list goes by season: a career whose first seasons nobody noted gets them now. Only somebody who played can have been elsewhere then, and
    /// the league remembers him.
    /// </summary>
    private void NoteClubOfSeason(PlayerProfile coach, BasketballTeam club)
    {
        List<string> players = ListPlayersOfCareer(coach);
        for (int year = coach.CountNotedSeasons() + 1; year < coach.SeasonsCount; year++)
        {
            coach.AddTeamPlayedForCareerMode(players.Select(id => GetTeamIdInYear(id, year)).FirstOrDefault(teamId => teamId is not null) ?? club.Id);
        }

        coach.AddTeamPlayedForCareerMode(club.Id);
    }

    /// <summary>The youngest first, then his parents as far as they are in the hall of fame: nobody else remembers them.</summary>
    private List<string> ListPlayersOfCareer(PlayerProfile coach)
    {
        List<BasketballPlayer> inducted = [.. MapHallOfFame.Values.SelectMany(players => players).OfType<BasketballPlayer>()];
        List<string> ids = [];
        string? id = Mode.FollowsOnePlayer ? MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId : coach.FormerPlayer?.Id;
        while (id is not null && !ids.Contains(id))
        {
            ids.Add(id);
            string? name = GetPlayerById(id)?.Name;
            id = inducted.Find(parent => FamilyNames.NameChild(parent.Name) == name)?.Id;
        }

        return ids;
    }

    /// <summary>A franchise player who stays hears from his coach.</summary>
    private static void SendCoachsLetter(BasketballTeam team)
    {
        IStringProvider texts = DataContainer.Instance.StringProvider;
        string letter = ToldTexts.GetInstance().DrawOwn(texts.GetStringArray("my_player_end_season_letters"));
        Career.Inbox.SendGenericMessage(team.CoachName, texts.GetString("my_player_end_season_message"), letter, null, false);
    }
}
