/*
 * Checks which assistant tips a club gets and how their text is filled in, on a sample career in a
 * fresh TestWorld. The world has to exist before SampleCareer.Found, because the career lands in
 * singletons from which the team and the minor team are then fetched. A test changes the state
 * that a tip type looks at and asks again. Eligibility is worked out at the moment of asking, so
 * the same tip object can answer differently a line later.
 */
using static Vexa.Game.Narrative.AssistantMessage;

namespace Vexa.Game.Tests.Narrative;

public sealed class TipsTests
{
    [Fact]
    public async Task The_most_urgent_tips_come_first_and_go_when_they_have_helped()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        BasketballMinorTeam minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;
        // No leader coach is what makes the "leader" tip apply. Once GiveStartingAssistantCoach
        // has run further down, the same tip drops out.
        FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach = null;
        team.AddTrainingPoints(5000);
        AssistantMessages tips = new()
        {
            ListMessages =
            [
                new() { Id = "low", Type = AssistantType.GetMoreTp, Priority = 1 },
                new() { Id = "leader", Type = AssistantType.FrontOfficeAssistant, Priority = 9 },
                new() { Id = "same", Type = AssistantType.NextBigStep, Priority = 1 },
                new() { Id = "school", Type = AssistantType.HsBudget, Priority = 9 },
            ],
        };

        // Priority 9 goes before 1, and the two with priority 1 keep the order of the list.
        // "school" has 9 as well but is not eligible here, so urgency alone does not bring a tip
        // in.
        Assert.Equal(["leader", "low", "same"], tips.GetListAppropriateMessages(team, minorTeam, 5).Select(tip => tip.Id));
        Assert.Equal(["leader", "low"], tips.GetListAppropriateMessages(team, minorTeam, 2).Select(tip => tip.Id));

        FrontOfficeEngine.GetInstance().GiveStartingAssistantCoach();
        Assert.Equal(["low", "same"], tips.GetListAppropriateMessages(team, minorTeam, 5).Select(tip => tip.Id));
    }

    [Fact]
    public async Task Whoever_only_has_the_title_left_has_done_his_homework()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        BasketballMinorTeam minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;
        AssistantMessage tip = new() { Type = AssistantType.StarterTasks };
        ChallengesEngine.GetInstance().UpdateChallenges();
        Assert.True(tip.IsEligibleMessage(team, minorTeam));

        // Single throws unless there is exactly one starter challenge, so UpdateChallenges has to
        // come first. Turning that one into WinTitle is enough to silence the tip.
        ChallengesEngine.GetInstance().GetStarterChallenges().Single().StarterId = (int)StarterChallenge.WinTitle;
        Assert.False(tip.IsEligibleMessage(team, minorTeam));
    }

    [Fact]
    public async Task A_tip_about_a_contract_names_whom_it_means()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        BasketballMinorTeam minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;
        team.ListPlayers.ForEach(player => player.CurrentContract = new SportsContract(3, 30, false, false));
        // The name begins with the placeholder TEAM on purpose: if TEAM were replaced after PLAYER
        // in the same string, the player's name would be torn apart.
        team.ListPlayers[3].Name = "TEAMAN";
        team.ListPlayers[3].CurrentContract = new SportsContract(1, 20, false, false);

        // The limit itself does not count: a contract of 20 is not above 20, but it is above 19.
        Assert.False(new AssistantMessage { Type = AssistantType.ExpiringBigContract, MinContractMoney = 20 }.IsEligibleMessage(team, minorTeam));
        AssistantMessage tip = new() { Type = AssistantType.ExpiringBigContract, MinContractMoney = 19, Text = "PLAYER leaves. TEAM need PLAYER." };
        Assert.True(tip.IsEligibleMessage(team, minorTeam));
        Assert.Equal("<b>TEAMAN</b> leaves. The Seattle Breakers need <b>TEAMAN</b>.", tip.GetText(team, minorTeam));
    }
}
