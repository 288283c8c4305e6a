using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Arts+10; a bloomed Kormalin Molsmund earns a cheer for every opposing member who is downed.</summary>
public sealed class qBP01_115 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new MicrophoneBonus(card, host), new MicrophoneCheerOnDown(card, host)];

    sealed class MicrophoneBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class MicrophoneCheerOnDown(CardInstance card, VeskamemStack host) : OnOpponentDowned(card, host)
    {
        protected override bool Applies(GameState state) =>
            CardNames.Is(Host, "Kormalin Molsmund") && Host.TopDefinition.BloomLevel is BloomLevel.First or BloomLevel.Second;

        public override void Resolve(GameState state)
        {
            if (HostIsOnStage) Quiet.SendTopCheer(Controller, Host);
        }
    }
}
