using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A chef of the contest with the evening's dish and its grade. Who goes home stands in the dark.</summary>
public sealed partial class PlateCard : UserControl
{
    public PlateCard() => InitializeComponent();

    public PlateCard(ChefShow.Plate plate, BasketballTeam? club, bool isOwn) : this()
    {
        Face.SetChef(plate.Chef);
        Face.SetExpression(plate.IsGoodEnough ? StadiumChefPortrait.FaceExpression.Smile : StadiumChefPortrait.FaceExpression.Bad);
        Grade.Text = Figures.Whole(plate.Grade);
        Club.Team = club;
        ChefName.Text = plate.Chef.Name;
        MealName.Text = plate.Meal.Name.UcFirst();
        Classes.Set("out", !plate.IsGoodEnough);
        Classes.Set("own", isOwn);
    }
}
