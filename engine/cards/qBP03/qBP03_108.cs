using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Leaves to have Maldorin Olbrisca roll again.</summary>
public sealed class qBP03_108 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => CardNames.Is(host, "Maldorin Olbrisca");

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new KelvantoReroll(card, host)];

    sealed class KelvantoReroll(CardInstance card, VeskamemStack host) : CardAbility(card, host), IReplacementAbility, IDieReroll
    {
        public bool WantsReroll(GameState state, CardInstance rollingSource, int value) =>
            Host.Attached.Contains(Source) && Host.Cards.Contains(rollingSource)
            && Leaves($"Salió un {value}. ¿Archivar este Fan para ignorar el resultado y repetir la tirada?");

        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DieRolled && evt.Source == Host && Host.Attached.Contains(Source);

        public GameEvent Replace(GameEvent evt, GameState state) =>
            Leaves("Puedes archivar este Fan: ignora el resultado anterior y repite la tirada. ¿Usarlo?") ? evt.WithAmount(Quiet.Die(state)) : evt;

        bool Leaves(string question) => CardChoice.Confirm(Source, question) && Quiet.Archive(Source, Host);
    }
}
