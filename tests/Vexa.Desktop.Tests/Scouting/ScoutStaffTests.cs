/*
 * Plays through the scouting office as a user would: hiring a staff, training the leader, and
 * being refused in a college career. Each test opens its own ScreenRun, presses buttons by name,
 * and then compares the engine's staff and the team's training points with sums kept by the test.
 * Team and Staff are looked up at each use, so they follow the career that is current at that
 * moment.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Draft;

namespace Vexa.Desktop.Tests.Scouting;

public sealed class ScoutStaffTests
{
    private static BasketballTeam Team => SampleSeason.Coached;

    private static DraftScouts Staff => ScoutingEngine.GetInstance().GetDraftScouts();

    [AvaloniaFact]
    public async Task Three_scouts_are_hired_and_choose_the_favourites()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Team.AddTrainingPoints(10_000);
        run.Open<DraftScreen>();
        await run.Rest();
        await run.Press("ScoutsButton");
        DraftScoutsScreen office = await run.WaitFor<DraftScoutsScreen>();

        // Taken after the points were granted and before the first hire, as the loop subtracts
        // each price from it.
        int points = Team.TrainingPoints;
        List<string> hired = [];
        // Each pass fills one seat, and the loop ends only when none is missing.
        while (Staff.HasMissingScout())
        {
            await run.Click(DraftRun.FindButtons(office, "HireButton").First());
            DraftAvailableScoutsScreen candidates = await run.WaitFor<DraftAvailableScoutsScreen>();
            ListBoxItem last = candidates.GetVisualDescendants().OfType<ListBoxItem>().Last();
            // Read from the row before the click, because hiring leads away from this list, and
            // the price and id are needed afterwards.
            DraftScout scout = ((DraftScoutCell)last.Content!).Scout!;
            await run.Click(last);
            await run.Press("HireButton");
            await run.WaitFor<DraftScoutsScreen>();
            points -= scout.GetRecruitingPrice();
            hired.Add(scout.Id);
        }

        // Staff asks the engine again after this, so the asserts don't lean on the object that the
        // screens worked with.
        GameWorld.Current.ForgetCareer();
        // Both sides are sorted, since the order of hiring need not be the order of the seats.
        Assert.Equal(hired.Order(), new[] { Staff.LeaderScout!.Id, Staff.GuardsScout!.Id, Staff.ForwardsScout!.Id }.Order());
        Assert.DoesNotContain(Staff.ListAvailableScouts, scout => hired.Contains(scout.Id));
        Assert.Equal(points, Team.TrainingPoints);

        run.Open<DraftScreen>();
        await run.Rest();
        await run.Press("AutoScoutButton");
        Assert.IsNotType<DraftScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.Equal(20, DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!.GetFavoritesCount());
    }

    [AvaloniaFact]
    public async Task A_scout_is_trained_and_learns_no_more_than_his_level_allows()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ScoutingMetadata metadata = ScoutingEngine.GetInstance().ScoutingMetadata;
        Team.AddTrainingPoints(10_000);
        int points = Team.TrainingPoints;

        run.Open<DraftScoutDetailsScreen>();
        // Read only after the screen was opened, since opening it first prepares its sample
        // arguments.
        DraftScout leader = Staff.LeaderScout!;
        await run.Press("TrainButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));
        Assert.Equal(2, leader.Level);

        // Two levels of one thing, not three.
        await run.Press("SkillsButton");
        DraftScoutSkillsScreen school = await run.WaitFor<DraftScoutSkillsScreen>();
        for (int lesson = 0; lesson < 3; lesson++)
        {
            // Searched anew for each lesson, so the first button may belong to another skill once
            // one is learned.
            await run.Click(DraftRun.FindButtons(school, "UpgradeButton").First());
            if (DialogLayer.Instance.Top is not null)
            {
                await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.IsDefault));
            }
        }

        DraftScoutSkillMetadata skill = metadata.DraftScoutSkillMetadatas.ListSkills[0];
        Assert.Equal(2, leader.GetSkill(skill.Id)!.Level);
        // Three lessons are paid although the first skill stops at level 2: the third went
        // elsewhere at the same price.
        Assert.Equal(points - metadata.ListScoutLevelUpTrainingPrices[0] - 3 * skill.PricePerLevel, Team.TrainingPoints);
    }

    [AvaloniaFact]
    public async Task A_college_has_nobody_to_send_out()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });

        // Navigates from a neutral screen, so staying there shows the refusal.
        run.Open<SampleScreen>().NavigateToScreen<DraftScoutsScreen>();

        Assert.IsType<SampleScreen>(ScreenManager.Instance.CurrentScreen);
    }
}
