using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>A downed Carnolth Varvonel calls a cheer for another one.</summary>
public sealed class qBP06_104 : AttachedCard
{
    protected override bool WorksWith(VeskamemStack host) => IsVarvonel(host);

    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AdraluneOnDowned(card, host)];

    sealed class AdraluneOnDowned(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(IsVarvonel)
                && May("send the top card of your cheer deck to your 〈Carnolth Varvonel〉"))
                Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsVarvonel, Prompts.OwnMember));
        }
    }

    static bool IsVarvonel(VeskamemStack member) => CardNames.Is(member, "Carnolth Varvonel");
}
