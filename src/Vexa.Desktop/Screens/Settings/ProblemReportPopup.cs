/*
 * Shows the player the full text of a problem report and, once he agrees, writes it to a file of
 * his choice. Open is the way in, as the constructor is private: it gathers the report behind the
 * busy overlay, shows the popup, asks for a target and writes there. The popup keeps the tick for
 * the career, which Open reads after the popup has closed. The outcome is told by a toast on the
 * control that asked.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Shows a problem report as it will be written, and writes it when the player wants that.</summary>
public sealed class ProblemReportPopup : ConfirmPopup
{
    private readonly CheckBox careerChoice = new() { IsChecked = true };

    private ProblemReportPopup(ProblemReport report, bool isInCareer)
    {
        DialogWidth = 760;
        Title = GetString("problem_report_title");
        StackPanel content = new() { Spacing = 14 };
        content.Children.Add(new TextBlock { Text = GetString("problem_report_text"), Classes = { "body", "second" } });
        Border sheet = new()
        {
            CornerRadius = new CornerRadius(6),
            Padding = new Thickness(14, 10),
            Child = new ScrollViewer
            {
                Height = 300,
                HorizontalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = new SelectableTextBlock { Text = report.Text, FontSize = 12, LineHeight = 18 },
            },
        };
        sheet[!Border.BackgroundProperty] = new DynamicResourceExtension("s1");
        content.Children.Add(sheet);
        if (isInCareer)
        {
            careerChoice.Content = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = GetString("problem_report_career"), FontWeight = FontWeight.SemiBold },
                    new TextBlock { Text = GetString("problem_report_career_details"), Classes = { "caption" }, TextWrapping = TextWrapping.Wrap },
                },
            };
            content.Children.Add(careerChoice);
        }

        // This note stands there only while a career has a match under way, the same match that
        // Open gives up after writing.
        if (isInCareer && AbstractPlayerScreen.HasGameInProgress())
        {
            content.Children.Add(new TextBlock { Text = GetString("problem_report_game"), Classes = { "body", "small", "mid" } });
        }

        Content = content;
        AddButton(GetString("problem_report_keep"));
        AddButton(GetString("problem_report_act"), OnConfirmClick, isMain: true);
    }

    public static async Task Open(GameControl asking, bool isInCareer)
    {
        // The text is gathered once, before the popup exists, so what the player reads is what
        // Write later puts into report.txt, save for a line on a career that can't be recorded.
        ProblemReport report = await BusyOverlay.Instance.Read(asking.GetString("busy_working"), () => new ProblemReport(isInCareer));
        ProblemReportPopup popup = new(report, isInCareer);
        // The file chooser opens only after a yes, for the second half isn't run after a no. A
        // path of null means that no target was chosen, and nothing has been written or changed by
        // then.
        if (!await popup.Show()
            || await FileChooser.Instance.ChooseTarget(asking, popup.GetString("problem_report"), ProblemReport.SuggestName(), popup.GetString("problem_report_kind"), ProblemReport.Extension) is not { } path)
        {
            return;
        }

        try
        {
            // The box starts ticked and outside a career it is never shown, so its tick alone
            // would say yes; isInCareer has to be asked too.
            bool hasCareer = isInCareer && popup.careerChoice.IsChecked == true;
            await BusyOverlay.Instance.Read(popup.GetString("problem_report_busy"), () =>
            {
                report.Write(path, hasCareer);
                // Read wants a function with a result, so this true only fills the place.
                return true;
            });
            // This comes after the write, so a write that throws leaves the running match as it
            // was.
            if (isInCareer)
            {
                // A match that can't go on is what most reports are about.
                BasketballDataContainer.Instance.SaveCurrentGame(null);
            }

            asking.Toast(asking.GetString("problem_report_done", Path.GetFileName(path)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Only trouble with the file ends here, anything else goes on to the caller. A career
            // that can't be recorded doesn't come this way, as Write notes the reason in the
            // report instead.
            Logger.LogException(exception);
            asking.ToastWithTranslation("career_export_error");
        }
    }
}
