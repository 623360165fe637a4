namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>Shows a <see cref="SchoolGameRow"/>.</summary>
public sealed partial class SchoolGameCell : GameControl
{
    public SchoolGameCell() => InitializeComponent();
}
