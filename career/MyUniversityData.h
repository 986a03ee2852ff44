#pragma once
#include <QString>

#include <vector>

// The university that the user runs beside his club: its name among universities, and what this year's money goes into.
struct MyUniversityData {
    int UniversityId = 0;
    int Reputation = 5;                     // 1 to 10
    int CollegePoints = 2, FacilityPoints = 0;
    int ScholarYearsSpent = 0;
    bool HasDecidedTheBudget = false;
    int BudgetMarketing = 1, BudgetHiring = 0, BudgetTraining = 0, BudgetFacilities = 0;
    std::vector<QString> ListAvailableFacilities, ListBuiltFacilities;
    std::vector<QString> ListAvailablePolicies, ListEnactedPolicies, ListSuccessPolicies;
    bool HasLeft = false;

    MyUniversityData() = default;
    explicit MyUniversityData(int universityId) : UniversityId(universityId) {}
};
