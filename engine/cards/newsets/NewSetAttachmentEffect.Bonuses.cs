using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetAttachmentEffect
{
    sealed partial class AttachedEffect : IDownedLifeModifier
    {
        protected override bool Applies(GameState state) => IsAttached;

        protected override void Add(ContinuousEffectContext context)
        {
            base.Add(context);
            switch (Number)
            {
                case "qBP07-101" when Host.TopDefinition.IsBuzz:
                    context.AddNumeric(EffectiveStats.CostReductionKey, 1);
                    break;
                case "qBP07-108" when HostIs("Poldani Linthorva") && CardNames.Is(Controller.Oshi, "Poldani Linthorva"):
                    (Source.CountsAsCheer, Source.RegardedCheerColor) = (true, CardColor.White);
                    break;
                case "qBP08-110" when HostIsCenter:
                    foreach (var member in State.Opponent(Controller).Stage.Front())
                        member.HasAllColorsUntilTurn = Math.Max(member.HasAllColorsUntilTurn, State.TurnNumber);
                    break;
            }
        }

        /// <summary>The same card that strengthens her costs a life more when she falls.</summary>
        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage) =>
            Number == "qBP08-103" && downed == Host && IsAttached ? lifeDamage + 1 : lifeDamage;

        protected override int Hp => Number switch
        {
            "qBP07-106" or "qBP07-107" or "qBP08-105" => 20,
            "qBP08-103" => 50,
            "qBP08-108" => 10,
            "qBP09-106" when HostIsLalvinoxAtHerBest => 40,
            _ => 0,
        };

        protected override int Damage => Number switch
        {
            "qBP07-102" when HostIs("Ulvarin Kelquara") => HostIsSecond && HostIsCenter ? 50 : 20,
            "qBP07-103" when HostIs("Sendoril Gildrova") => 20,
            "qBP07-104" when HostIs("Jantrevo Orelkinar Hinthorva") => HostIsSecond && Host.DamageTaken > 0 ? 40 : 20,
            "qBP07-105" or "qBP07-109" or "qBP08-102" or "qBP08-109" => 10,
            "qBP07-107" when Controller.SpOshiSkillUsedThisGame && HostIs("Byskelan Nurdessa") && CardNames.Is(Controller.Oshi, "Byskelan Nurdessa") => 20,
            "qBP08-105" when HostIs("ELuV") && HostHasCheer(CardColor.White) && HostHasCheer(CardColor.Purple) => 20,
            "qBP08-107" when HostIs("Elbrisca Castrolen") => 10,
            "qBP08-110" when HostIs("Krosivel Tesk'avel") => 10,
            "qBP09-107" when HostIsLalvinoxAtHerBest => 40,
            "qBP09-108" when HostIs("Wivrenta Julquinel") => 20,
            "qBP09-109" when HostIs("Tabrunek Tivrenta") => 20,
            _ => 0,
        };

        bool HostIsLalvinoxAtHerBest => HostIs("Lalvinox Hesvarin") && (HostIsSecond || Host.TopDefinition.IsBuzz);
    }
}
