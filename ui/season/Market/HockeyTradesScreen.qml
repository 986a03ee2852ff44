import Quindrel.Market

SwapsPage {}
