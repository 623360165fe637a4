namespace Vexa.Game.LifeSim;

/// <summary>Anyone of whom a text can speak.</summary>
public interface IPerson
{
    bool IsFemale();
}
