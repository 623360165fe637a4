namespace Vexa.Desktop.Framework;

/// <summary>A screen so large that it is shown once while the career loads, see <see cref="Rehearsal"/>.</summary>
public interface IRehearsed
{
    /// <summary>Fills the screen with anything that makes it show all its parts. The career stays as it is.</summary>
    void Rehearse(BasketballSeason season);
}
