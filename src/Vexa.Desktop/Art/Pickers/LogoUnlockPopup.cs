/*
 * Shows a locked logo with its price and the points at hand, and runs the caller's unlock step
 * when the user agrees. It neither charges points nor closes the picker itself; that is left to
 * the function it is given.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Art;

/// <summary>Offers a locked logo for training points.</summary>
internal sealed class LogoUnlockPopup : GamePopup
{
    private const double LogoSide = 120;

    public LogoUnlockPopup(TeamName team, int trainingPoints, Func<Task> unlock)
    {
        // Points equal to the price are enough: 50 points buy a logo for 50.
        bool canPay = trainingPoints >= team.LogoPrice;
        Title = GetString("logos_unlock_title", team.Name);
        Content = new StackPanel
        {
            Spacing = 12,
            Children =
            {
                new PictureView { Source = TeamUiUtils.GetTeamLogo(team.Logo), Height = LogoSide },
                new TextBlock { Classes = { "body" }, Text = GetString("logos_unlock_hint", team.LogoPrice) },
                new TextBlock
                {
                    Classes = { "body", canPay ? "strong" : "bad" },
                    Text = GetString(canPay ? "training_available_points" : "training_missing_points", trainingPoints),
                },
            },
        };
        AddButton(GetString("cancel"));
        Button buy = AddButton(GetString("logos_unlock"), () => unlock().Watch(), isMain: true);
        buy.IsEnabled = canPay;
        // Goes dead on the first click, so an impatient second one can't start the purchase again.
        buy.Click += (_, _) => buy.IsEnabled = false;
    }
}
