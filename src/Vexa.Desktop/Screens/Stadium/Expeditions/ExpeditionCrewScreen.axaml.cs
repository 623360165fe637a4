/*
 * Shows the crew with its record and fills the remaining places with empty cells that lead to
 * hiring. UpdateUi rebuilds the cells from the engine on each arrival and after a rename.
 * Replacing, hiring and renaming first ask ArenaWorks whether changes are refused at present.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The museum's archeologists at their camp fire, and the backpacks that wait for somebody.</summary>
public sealed partial class ExpeditionCrewScreen : StadiumBaseScreen
{
    public ExpeditionCrewScreen() => InitializeComponent();

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_EXPEDITION_CREW";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Also runs on the way back, because the hiring screen may have changed the crew.
        UpdateUi();
    }

    private void UpdateUi()
    {
        ExpeditionCrew crew = Engine.GetExpeditionCrew();
        RecordLabel.Text = GetString("expeditions_crew_record", crew.ExpeditionsFinished, crew.ExpeditionsFailed);
        Crew.Children.Clear();
        foreach (ExpeditionArcheologist archeologist in Engine.GetListCrewArcheologists())
        {
            ArcheologistCell cell = new();
            cell.SetArcheologist(archeologist, Engine.ExpeditionsData, archeologist.IsHeroArcheologist ? "expeditions_crew_main" : "expeditions_crew_secondaries");
            cell.AddAction(GetString("expeditions_crew_replace"), () => FindSomebody(new NpcNavigationArgs(archeologist.Id)));
            // Heroes can be replaced but not renamed, so they get one button where the others get
            // two.
            if (!archeologist.IsHeroArcheologist)
            {
                cell.AddAction(GetString("expeditions_crew_edit"), () => OnEditClick(archeologist));
            }

            Crew.Children.Add(cell);
        }

        // Tops the row up to the limit: with a limit of five, three members would leave two free
        // places, and a full crew none.
        while (Crew.Children.Count < ExpeditionCrew.MostMembers)
        {
            ArcheologistCell place = new();
            place.ShowFreePlace();
            // Null tells the hiring screen that nobody has to leave.
            place.AddAction(GetString("expeditions_crew_hire"), () => FindSomebody(null));
            Crew.Children.Add(place);
        }
    }

    private void FindSomebody(NpcNavigationArgs? replaced)
    {
        // Refuse returns true when the change is blocked, and then no navigation happens.
        if (!Refuse(ArenaWorks.RefuseChange()))
        {
            NavigateToScreen<ExpeditionAvailableCrewScreen>(replaced);
        }
    }

    private void OnEditClick(ExpeditionArcheologist archeologist)
    {
        if (!Refuse(ArenaWorks.RefuseChange()))
        {
            // The engine applies the new names, and UpdateUi is handed over so that the cards show
            // them.
            new CoachNameDialog(
                archeologist.GetCompleteName(),
                (archeologist.FirstName, archeologist.Name, archeologist.Bio),
                (firstName, name, bio) => Engine.RenameArcheologist(archeologist, firstName, name, bio),
                "coaches_name_error",
                UpdateUi).Show();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
