#include "MyUniversityData.h"
#include "Saved.h"

SAVED(MyUniversityData, UniversityId, Reputation, CollegePoints, FacilityPoints, ScholarYearsSpent, HasDecidedTheBudget, BudgetMarketing, BudgetHiring,
      BudgetTraining, BudgetFacilities, ListAvailableFacilities, ListBuiltFacilities, ListAvailablePolicies, ListEnactedPolicies, ListSuccessPolicies, HasLeft)
