using Avalonia.Automation;

namespace Vexa.Desktop.Widgets;

/// <summary>One of the four skills that a player trains: its level, and the next one for its price.</summary>
public sealed partial class PlayerTrainingCard : CalvornComponent
{
    public PlayerTrainingCard()
    {
        InitializeComponent();
        TrainButton.Click += (_, _) => TrainClick?.Invoke();
    }

    /// <summary>The coach asks for the next level.</summary>
    public event Action? TrainClick;

    public void SetTraining(BasketballTeam coachTeam, BasketballPlayer player, BasketballPlayer.TrainingType trainingType)
    {
        string skill = PlayerTrainingDialog.GetSkill(trainingType);
        int price = player.GetNextTrainingLevelPrice(trainingType);
        TitleLabel.Text = skill;
        TrainingStars.Level = player.GetTrainingLevel(trainingType);
        NoTrainingLabel.Text = PlayerTrainingDialog.GetHint(player, trainingType);
        NoTrainingLabel.IsVisible = TrainingStars.Level == 0;
        TrainButton.Content = GetString("training_level_up_price", price);
        TrainButton.IsEnabled = coachTeam.TrainingPoints >= price;
        TrainButton.IsVisible = player.CanTrain(trainingType);
        AutomationProperties.SetName(TrainButton, $"{skill}: {TrainButton.Content}");
    }
}
