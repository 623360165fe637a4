using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>A grade from F to A+.</summary>
public sealed class LetterChip : StatsChip
{
    public static readonly StyledProperty<string?> GradeProperty = AvaloniaProperty.Register<LetterChip, string?>(nameof(Grade));

    private const double SkillScale = 1.25;

    public string? Grade
    {
        get => GetValue(GradeProperty);
        set => SetValue(GradeProperty, value);
    }

    /// <summary>The grade of a rating, on the scale of 100 or on that of single skills, which ends at 80.</summary>
    public static string GetGrade(int rating, bool over100) =>
        BasketballRatingHelper.GetRatingLetter(over100 ? rating : (rating * SkillScale).TruncateToInt());

    public override void SetDetails(string text, int rating, bool over100, bool withRating) => Grade = GetGrade(rating, over100);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == GradeProperty)
        {
            Text = Grade;
            Tone = ToneExtensions.OfGrade(Grade);
        }
    }
}
