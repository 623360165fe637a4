using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>One job of the scouting staff, with whoever holds it.</summary>
public sealed partial class ScoutDesk : UserControl
{
    public ScoutDesk()
    {
        InitializeComponent();
        DetailsButton.Click += (_, _) => Opened?.Invoke(Job);
        HireButton.Click += (_, _) => Vacated?.Invoke(Job);
    }

    public event Action<DraftScouts.ScoutType>? Opened;

    /// <summary>Somebody is to be found for the free chair.</summary>
    public event Action<DraftScouts.ScoutType>? Vacated;

    public DraftScouts.ScoutType Job { get; set; }

    /// <param name="isFirstFree">The free job that should be filled next.</param>
    public void Show(DraftScout? scout, bool isFirstFree)
    {
        Holder.IsVisible = Face.IsVisible = scout is not null;
        Vacancy.IsVisible = EmptySeat.IsVisible = scout is null;
        JobTitle.Text = VacantJob.Text = ScoutTexts.GetJob(Job);
        if (scout is null)
        {
            VacantHint.Text = ScoutTexts.GetTask(Job);
            EmptySeat.Scene = Job switch
            {
                DraftScouts.ScoutType.GUARDS => "item.binoculars",
                DraftScouts.ScoutType.FORWARDS => "loot.spyglass",
                _ => "scout.thermos",
            };
            HireButton.Classes.Set("primary", isFirstFree);
            return;
        }

        Face.SetNpc(scout);
        ScoutName.Text = scout.GetCompleteName();
        Grade.Grade = ScoutTexts.GetGrade(scout);
        Stars.Level = scout.Level;
        Skills.Show(scout);
        bool canLevelUp = scout.CanLevelUp(ScoutingEngine.GetInstance().ScoutingMetadata);
        DetailsButton.Content = TranslationService.Instance.GetString(canLevelUp ? "scouts_can_train" : "scouts_details");
        Look.SetIcon(DetailsButton, canLevelUp ? Material.Icons.MaterialIconKind.ArrowUpBoldCircleOutline : null);
    }
}
